import { renderHook, waitFor } from '@testing-library/react-native';
import { expect, test, vi } from 'vitest';
import { getStanding } from '../../model/answers/standing';
import type { AlarmAcknowledgements } from '../../model/records/alarmActions';
import { createTestAlarm } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { useAnsweredAlarm } from './useAnsweredAlarm';
import type { ShownAlarm } from './useShownAlarm';

const { readAnswers } = vi.hoisted(() => ({ readAnswers: vi.fn<() => Promise<AlarmAcknowledgements>>() }));
vi.mock('../../sync/alarms/read', () => ({ readAnswers }));

const occurrence = Date.parse('2026-06-10T08:00+02:00');
const done = { response: 'Done', timestamp: occurrence, rescheduleAlarm: true } as const;

test.each<[what: string, answers: AlarmAcknowledgements, buttons: string[] | undefined]>([
  ['is answered says by whom', { '2026-06-10 08:00': { anna: [done] } }, ['dismiss']],
  ['is deleted is gone', {}, undefined],
])('an alarm that leaves the store because it %s', async (_, answers, buttons) => {
  setWorld('2026-06-10T08:20+02:00', 'ben');
  readAnswers.mockResolvedValue(answers);
  const alarm = { ...createTestAlarm({ date: occurrence }), backupGroup: null, backupContacts: [], recipient: null };
  const standing = getStanding({ alarm, occurrence, acknowledgements: {}, isRinging: true });
  const shown: ShownAlarm = { alarm, isOwn: false, standing, answers: {} };
  const { result, rerender } = await renderHook(useAnsweredAlarm, { initialProps: shown as ShownAlarm | undefined });
  expect(result.current).toBeUndefined();
  await rerender(undefined);
  await waitFor(() => expect(result.current?.standing.buttons).toEqual(buttons));
});
