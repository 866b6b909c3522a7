import { expect, test } from 'vitest';
import type { MenuEntryId } from './menuEntries.ts';
import { chooseRowButtons } from './rowButtons.ts';

test.each<[what: string, entries: MenuEntryId[], buttons: string]>([
  ['that rang', ['markAlarmDone', 'skipAlarm', 'snoozeAlarm', 'deleteAlarm'], 'markAlarmDone snoozeAlarm more'],
  ['that is off', ['editAlarm', 'deleteAlarm', 'shareAlarm'], 'deleteAlarm more'],
  ['of somebody else, answered', ['setAlarmCategory', 'saveToCalendar'], 'more'],
  ['that rang at once', ['confirmGroupAlarm', 'snoozeAlarm'], 'confirmGroupAlarm snoozeAlarm'],
])('the buttons behind an alarm %s', (_, entries, buttons) => {
  expect(chooseRowButtons(entries).join(' ')).toBe(buttons);
});
