import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { isSetupInstructions } from '../../model/checks/setupInstructions';
import type { SetupAdvice, SetupInstructions } from '../../model/records/user';
import { findSetupAdvice } from '../../model/setupAdvice/findSetupAdvice';
import { device } from '../../platform/device';
import { StorageManager } from '../../platform/storage/StorageManager';
import { setAdditionalSetupInstructions } from '../../state/actions/userSettings';
import type { AsyncAction } from '../../state/store';
import { reachBackend } from '../account/reach';

/** What was looked up for this phone. */
export async function readSetupInstructions(): Promise<SetupInstructions | undefined> {
  const { additionalSetupInstructions } = await StorageManager.retrieveData(['additionalSetupInstructions']);
  const instructions: unknown = JSON.parse(additionalSetupInstructions ?? 'null');
  return isSetupInstructions(instructions) ? instructions : undefined;
}

/** The store may have been emptied since by an update, and nothing is looked up twice. */
export const loadSetupAdvice = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const instructions = await readSetupInstructions();
  if (instructions) {
    dispatch(setAdditionalSetupInstructions(instructions));
  }
};

/** The backend may know more than this release. */
const findAdvice = (): AsyncAction<Promise<SetupAdvice | null | undefined>> => async (dispatch) => {
  const request = {
    manufacturer: device.getMaker().toLowerCase(),
    model: device.getModel(),
    apiLevel: device.getSystemVersion(),
    os: phone.os,
  };
  if (!(await dispatch(reachBackend()))) {
    return findSetupAdvice(request, I18n.currentLocale());
  }
  return (await addHttpsCloudTask('getAdditionalSetupInstructions', request)).additionalSetupInstructions;
};

const lookUp = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const stored = await StorageManager.retrieveData(['additionalSetupInstructionsFetched']);
  if (stored.additionalSetupInstructionsFetched) {
    return;
  }
  const advice = await dispatch(findAdvice());
  const instructions = advice && {
    ...advice,
    title: advice.title || I18n.t('yourAlarmsMayNotRing'),
    isAlreadyDone: false,
  };
  await StorageManager.storeData({
    additionalSetupInstructionsFetched: 'true',
    ...(instructions && { additionalSetupInstructions: JSON.stringify(instructions) }),
  });
  if (instructions) {
    dispatch(setAdditionalSetupInstructions(instructions));
  }
};

let underWay: Promise<void> | undefined;

/** Finds out, once for each installation, what keeps alarms from ringing on this phone. After a failure the next asks again. */
export const lookUpSetupAdvice = (): AsyncAction<Promise<void>> => (dispatch) =>
  (underWay ??= dispatch(lookUp())
    .catch((error: unknown) => logError(error, 'Unable to find out set up instructions'))
    .finally(() => (underWay = undefined)));
