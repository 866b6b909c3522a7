import { expect, test } from 'vitest';
import type { PushData } from '../../src/platform/events.ts';
import { makeMail } from './mail.ts';

test('of what several people answer to one alarm, each one’s latest answer stays to be read', async () => {
  const shown = new Map<string, string>();
  const mail = makeMail({
    notify: ({ id, text }: { id: string; text: string }) => shown.set(id, text),
    isInFront: () => false,
    mayStart: () => false,
    buttonsOf: () => [],
  } as never);
  const answer = (participantName: string, message: string): PushData => ({
    type: 'simultaneousAlarmResponse',
    alarmId: 'school',
    participantName,
    message,
  });
  await mail.push(answer('Cleo', 'Cleo confirmed'));
  await mail.push(answer('Cleo', 'Cleo declined'));
  await mail.push(answer('Ben', 'Ben confirmed'));
  expect([...shown.values()]).toEqual(['Cleo declined', 'Ben confirmed']);
});
