import { GlobalConfig } from '../../../core/GlobalConfig';
import { logError } from '../../../core/LogUtils';
import * as acknowledgements from '../../../model/alarm/acknowledgements';
import * as occurrences from '../../../model/alarm/currentOccurrence';
import type { Alarm } from '../../../model/records/alarm';
import { findStoredAlarm } from '../../../state/selectors/alarms/oneAlarm';
import { readAlarm } from './read';
import { reportMissingAlarm } from '../report';

/** An own alarm or one of others in which the user takes part. */
export function getAlarmFromStore(alarmId: string): Alarm | undefined {
  const { store } = GlobalConfig;
  if (!store) {
    logError(new Error(`GlobalConfig.store not initialized while finding the alarm ${alarmId}`));
    return undefined;
  }
  const alarm = findStoredAlarm(store.getState(), alarmId);
  if (!alarm) {
    reportMissingAlarm('getAlarmFromStore');
  }
  return alarm;
}

/** From the store, else from the backend. Fails when the backend would be needed and does not answer. */
export async function retrieveAlarmByAlarmId(alarmId: string, lookInStoreFirst = true): Promise<Alarm | null> {
  const { store } = GlobalConfig;
  const stored = lookInStoreFirst && store && findStoredAlarm(store.getState(), alarmId);
  return stored || (alarmId ? ((await readAlarm(alarmId)) ?? null) : null);
}

type Answers = acknowledgements.Acknowledgements;

function lookUp<Result>(alarmId: string, source: string, find: (alarm: Alarm, answers: Answers) => Result) {
  const alarm = getAlarmFromStore(alarmId);
  if (!alarm) {
    reportMissingAlarm(source);
    return undefined;
  }
  return find(alarm, GlobalConfig.store?.getState().alarmActions.alarmAcknowledgements ?? {});
}

export const getAlarmAcknowledgementStatusForOccurrence = (alarmId: string, occurrence: number) =>
  lookUp(alarmId, 'getAlarmAcknowledgementStatusForOccurrence', (alarm, answers) =>
    acknowledgements.getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, answers),
  );

export const getUserAlarmAcknowledgementStatusForOccurrence = (alarmId: string, occurrence: number, userId: string) =>
  lookUp(alarmId, 'getUserAlarmAcknowledgementStatusForOccurrence', (alarm, answers) =>
    acknowledgements.getUserAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, userId, answers),
  );

export const getCurrentDateForAlarmId = (alarmId: string) =>
  lookUp(alarmId, 'getCurrentDateForAlarmId', occurrences.getCurrentDateForAlarm);

export const hasAlarmExpired = (alarmId: string): boolean =>
  lookUp(alarmId, 'hasAlarmExpired', occurrences.hasAlarmExpired) ?? false;
