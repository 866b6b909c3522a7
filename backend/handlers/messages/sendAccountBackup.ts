import { I18n, inLanguage } from '../../../src/core/I18n.ts';
import { getActivePeople } from '../../../src/model/alarm/participants.ts';
import { userInfoFieldPath } from '../../../src/model/paths.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import type { ServerAlert } from '../../../src/model/records/systemAlert.ts';
import { createAlarmRepetitionString } from '../../../src/model/repeat/texts.ts';
import { getBuddyInterval } from '../../../src/model/rings/distances.ts';
import { getRingDistance } from '../../../src/model/rings/rings.ts';
import { createParticipantAlarmRepetitionString } from '../../../src/model/rings/texts.ts';
import { getNotesAsText } from '../../../src/model/texts/notes.ts';
import { formatDate } from '../../../src/model/time/texts.ts';
import { readAlarmsWith } from '../alarms/alarms.ts';
import { countForDay } from '../dailyLimit.ts';
import { readAddress } from './mailAddress.ts';
import { failure, success, type Operation } from '../operation.ts';

const EXPORTS_OF_A_USER_A_DAY = 10;

const showMoment = (instant: number, timezone: string): string => formatDate('YYYY-MM-DD HH:mm', instant, timezone);

/** What the people of an alarm are in it. */
const parts = { Personal: 'backups', Recipient: 'recipient', Group: 'participants' } as const;

function describeAlarm(uid: string, alarm: Alarm): string {
  const {
    name,
    date,
    endDate,
    repeatType,
    repeat,
    type,
    creatorTimezone = 'UTC',
    creator,
    creatorName,
    status,
    notes,
  } = alarm;
  const people = getActivePeople(alarm).toSorted((one, other) => (one.order ?? 0) - (other.order ?? 0));
  const ring = date + getRingDistance(alarm, uid);
  const ofBuddy = date - getBuddyInterval(alarm);
  const repetition =
    creator === uid
      ? createAlarmRepetitionString(repeatType, repeat)
      : createParticipantAlarmRepetitionString(alarm, { userId: uid, timezone: creatorTimezone });
  const lines: [label: string, value: string | 0 | null | undefined | false][] = [
    [I18n.t('date'), `${showMoment(ring, creatorTimezone)} (${creatorTimezone})`],
    [I18n.t('timeForBuddy'), ofBuddy !== ring && type === 'Recipient' && showMoment(ofBuddy, creatorTimezone)],
    [I18n.t('repeat'), repetition],
    [I18n.t('endDate'), endDate && showMoment(endDate, creatorTimezone)],
    [I18n.t('creator'), creator !== uid && creatorName],
    [I18n.t(parts[type]), people.map((person) => person.name).join(', ')],
    [I18n.t('notes'), notes && `\n${getNotesAsText(notes)}`],
  ];
  const shown = lines.flatMap(([label, value]) => (value ? [`${label}: ${value}`] : []));
  return [status ? name : I18n.t('disabledAlarm', { name }), ...shown].join('\n');
}

/** The user's own alarms, then those of others that the user sees. */
function describeAlarms(uid: string, alarms: Alarm[]): string {
  const own = alarms.filter(({ creator }) => creator === uid);
  const isSeen = (alarm: Alarm) => getActivePeople(alarm).some(({ id, blocked }) => id === uid && !blocked);
  const others = alarms.filter((alarm) => alarm.creator !== uid && isSeen(alarm));
  return [...own, ...others].map((alarm) => describeAlarm(uid, alarm)).join('\n\n');
}

/** Mails a text file with all alarms of whoever asks. */
export const sendAccountBackup: Operation = {
  async run(data, { uid, locale }, { db, mail }) {
    const email = readAddress(data.email);
    if (!email) return failure('MALFORMED', 'specifyValidEmailId');
    if (!(await countForDay(db, `exportsOf/${uid}`, EXPORTS_OF_A_USER_A_DAY))) {
      return failure('TOO_MANY_MAILS', 'enoughForToday');
    }
    const alarms = await readAlarmsWith(db, uid);
    const message = inLanguage(locale, () => ({
      subject: I18n.t('accountDataMailSubject'),
      text: I18n.t('accountDataMailText'),
      file: { name: 'alarms.txt', text: describeAlarms(uid, alarms) },
    }));
    const isTaken = await mail({ to: email, ...message }).catch((error: unknown) => {
      console.error('An export was not mailed.', error);
      return false;
    });
    if (!isTaken) return failure('NOT_DELIVERED', 'mailNotSent');
    const notice: ServerAlert = { type: 'sentAccountBackup', data: { email } };
    await db.ref(userInfoFieldPath(uid, 'alerts')).push(JSON.stringify(notice));
    return success();
  },
};
