import type { PendingActionName } from '../../model/records/pendingAction';
import { alarmWriters } from '../alarms/writers';
import { answerWriters } from '../answers/writers';
import { chatWriters } from '../chat/writers';
import { checklistWriters } from '../checklists/writers';
import { settingWriters } from '../user/writers';
import type { Writers } from './writer';

export const writers: Writers<PendingActionName> = {
  ...alarmWriters,
  ...answerWriters,
  ...chatWriters,
  ...checklistWriters,
  ...settingWriters,
};
