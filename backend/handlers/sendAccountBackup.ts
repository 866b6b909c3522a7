import { I18n, inLanguage } from '../../src/core/I18n.ts';
import { getActivePeople, getPeople } from '../../src/model/alarm/participants.ts';
import { userInfoFieldPath } from '../../src/model/paths.ts';
import type { Alarm } from '../../src/model/records/alarm.ts';
import type { ServerAlert } from '../../src/model/records/systemAlert.ts';
import { createAlarmRepetitionString } from '../../src/model/repeat/texts.ts';
import { getNotesAsText } from '../../src/model/texts/notes.ts';
import { formatDate } from '../../src/model/time/texts.ts';
import { readAlarmsWith } from './alarms.ts';
import { countForDay } from './dailyLimit.ts';
import { readAddress } from './mailAddress.ts';
import { failure, success, type Operation } from './operation.ts';

const EXPORTS_OF_A_USER_A_DAY = 10;

/** When the alarm comes for its creator. */
const showMoment = (instant: number, timezone: string): string => formatDate('YYYY-MM-DD HH:mm', instant, timezone);

function describeAlarm(uid: string, alarm: Alarm): string {
  const {
    name,
    date,
    endDate,
    repeatType,
    repeat,
    creatorTimezone = 'UTC',
    creator,
    creatorName,
    status,
    notes,
  } = alarm;
  const people = getPeople(alarm).map((person) => person.name);
  const lines: [label: string, value: string | 0 | null | undefined | false][] = [
    [I18n.t('date'), `${showMoment(date, creatorTimezone)} (${creatorTimezone})`],
    [I18n.t('repeat'), createAlarmRepetitionString(repeatType, repeat)],
    [I18n.t('endDate'), endDate && showMoment(endDate, creatorTimezone)],
    [I18n.t('creator'), creator !== uid && creatorName],
    [I18n.t('participants'), people.join(', ')],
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
