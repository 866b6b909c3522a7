import { hasForm, isNumber, isOneOf, isText } from '../../src/core/guards.ts';
import { findSetupAdvice, type Device } from '../../src/model/setupAdvice/findSetupAdvice.ts';
import { malformed, success, type Operation } from './operation.ts';

const isRequest = hasForm<Device>({
  os: isOneOf(['android', 'ios']),
  manufacturer: isText,
  model: isText,
  apiLevel: isNumber,
});

/** Phones ask once: without advice in the reply they never ask again. */
export const getAdditionalSetupInstructions: Operation = {
  async run(data, { locale }) {
    if (!isRequest(data)) return malformed();
    return success(undefined, { additionalSetupInstructions: findSetupAdvice(data, locale) });
  },
};
