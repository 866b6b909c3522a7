import { afterEach, expect, test, vi } from 'vitest';
import { EVERY_DAY_STRING, WEEKDAYS_STRING, WEEKENDS_STRING } from '../../core/constants/alarm.ts';
import { inLanguage, loadTranslation } from '../../core/I18n.ts';
import type { Alarm } from '../records/alarm.ts';
import { createTestAlarm } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { putInSentence } from './inSentence.ts';
import { getInvitationText } from './invitation.ts';

afterEach(() => vi.restoreAllMocks());

test.each<[what: string, changes: Partial<Alarm>, day: string, text: string]>([
  [
    'once',
    { repeatType: '', repeat: '' },
    '10',
    'participant to alarm Medicine by Mum. You will be alerted at 8:15 AM today',
  ],
  ['later', { repeatType: '', repeat: '' }, '11', 'at 8:15 AM on 11 Jun 2026'],
  [
    'for a buddy',
    { type: 'Recipient' },
    '10',
    'recipient to alarm Medicine by Mum. You will be alerted at 8:15 AM every day',
  ],
  [
    'on weekdays',
    { repeatType: 'daysOfWeek', repeat: 'every_mon,every_tue,every_wed,every_thu,every_fri' },
    '10',
    '8:15 AM on weekdays starting today',
  ],
])('an invitation to an alarm %s', (_, changes, day, text) => {
  setWorld('2026-06-10T08:00+02:00', 'ben');
  const ring = Date.parse(`2026-06-${day}T08:15+02:00`);
  expect(getInvitationText(createTestAlarm(changes), 'Mum', ring)).toContain(text);
});

test('within a sentence a repetition begins with a small letter, but for the nouns of German', async () => {
  await loadTranslation('de');
  const inSentence = () => [EVERY_DAY_STRING, WEEKDAYS_STRING, WEEKENDS_STRING].map(putInSentence);
  expect(inLanguage('en', inSentence)).toEqual(['daily', 'weekdays', 'weekends']);
  expect(inLanguage('de-CH', inSentence)).toEqual(['daily', 'Weekdays', 'Weekends']);
});
