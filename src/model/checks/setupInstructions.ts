import { hasForm, isListOf, isOptional, isText, isYesNo } from '../../core/guards.ts';
import type { PhoneComponent, SetupActionButton, SetupAdvice, SetupInstructions } from '../records/user.ts';

const isComponent = hasForm<PhoneComponent>({ packageName: isText, className: isText });

const isButton = hasForm<SetupActionButton>({
  buttonName: isText,
  componentName: isOptional(isComponent),
  fallbacks: isOptional(isListOf(isComponent)),
  actionName: isOptional(isText),
});

export const isSetupAdvice = hasForm<SetupAdvice>({
  title: isOptional(isText),
  instructions: isText,
  actions: isOptional(hasForm({ buttons: isListOf(isButton) })),
});

export const isSetupInstructions = hasForm<SetupInstructions>({
  title: isText,
  instructions: isText,
  actions: isOptional(hasForm({ buttons: isListOf(isButton) })),
  isAlreadyDone: isYesNo,
});

/** Advice that the user has not followed yet. */
export const isOpenAdvice = (advice: unknown): advice is SetupInstructions =>
  isSetupInstructions(advice) && advice.instructions !== '' && !advice.isAlreadyDone;
