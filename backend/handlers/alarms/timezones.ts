/** What follows when the creator of alarms is in another time zone. */
import { TIMEZONE_SETTINGS } from '../../../src/core/constants/alarm.ts';
import { AlertTypes } from '../../../src/core/constants/notification.ts';
import { getText } from '../../../src/core/I18n.ts';
import { alarmPath, userAlertPath, userFieldPath } from '../../../src/model/paths.ts';
import { getPeopleWhoTakePart } from '../../../src/model/pushes/alarmPushes.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import type { ServerAlert } from '../../../src/model/records/systemAlert.ts';
import { getTimezoneOffsetForTimezone } from '../../../src/model/time/timezones.ts';
import { isTimezone } from '../../../src/model/time/zones.ts';
import { clock } from '../../clock.ts';
import type { Services } from '../../services.ts';
import { isBranch } from '../../database/tree.ts';
import { peopleOf, readOwnAlarms } from './alarms.ts';
import { idsIn, malformed, success, type Operation } from '../operation.ts';
import { hasBlocked, maySpeak, pushTo, shorten } from '../messages/pushes.ts';
import { change, read } from '../read.ts';

/** The user's first known zone goes to the alarms that were made without one. */
export const updateCreatorTimezoneForAlarms: Operation = {
  async run({ timezone }, { uid }, { db }) {
    if (typeof timezone !== 'string' || !isTimezone(timezone)) return malformed();
    const withoutZone = (await readOwnAlarms(db, uid)).filter(({ creatorTimezone }) => !creatorTimezone);
    const zone = { creatorTimezone: timezone, creatorTimezoneOffset: getTimezoneOffsetForTimezone(timezone) };
    await Promise.all(
      withoutZone.map(({ id }) =>
        // An alarm that is removed meanwhile must not come back as a zone without an alarm.
        change(db, alarmPath(id), (record) =>
          isBranch(record) ? { ...record, ...zone, lastUpdatedAt: clock.now() } : record,
        ),
      ),
    );
    return success();
  },
};

/** Of an alarm, in a notice that may name many. */
const LONGEST_NAME = 200;

type Move = { creatorId: string; creatorName: string; isDstChange: boolean; dstStart: boolean };

/**
 * A push by which a closed phone sets its rings. If some of them have moved it has a text, and there is a notice for the
 * next time the app is opened.
 */
async function tell(services: Services, receiver: string, move: Move, impactedAlarmNames: string[]): Promise<void> {
  const { creatorId, creatorName, isDstChange, dstStart } = move;
  if (await hasBlocked(services, receiver, creatorId)) return;
  const data = { creatorName, impactedAlarmNames };
  const alert: ServerAlert = isDstChange
    ? { type: AlertTypes.DST_CHANGED, data, dstStart }
    : { type: AlertTypes.CREATOR_TIMEZONE_CHANGED, data };
  const isTold = impactedAlarmNames.length > 0 && (await maySpeak(services.db, receiver, creatorId));
  // In the place of the last one: what a closed phone has not read yet must not pile up.
  const place = userAlertPath(receiver, `${creatorId} ${alert.type}`);
  if (isTold) await services.db.ref(place).set(JSON.stringify(alert));

  const sent = { type: AlertTypes.CREATOR_TIMEZONE_CHANGED, creatorId, category: '' };
  const key = isDstChange ? 'memberDstChanged' : 'memberMovedToADifferentTimezone';
  const values = { memberName: creatorName, count: dstStart ? 1 : 0 };
  await pushTo(services, receiver, sent, (locale) => (isTold ? getText(locale, key, values) : ''));
}

const reportUntold = (error: unknown): void => console.error('Somebody was not told of a new time zone.', error);

/**
 * Tells those who take part in the caller's alarms of their new zone. Alarms pinned to a zone have none. Phones that do not
 * say which of the others ring at other times now mean all.
 */
export const notifyParticipantsOfTimezoneChange: Operation = {
  async run({ participantIds, movedAlarmIds, isDstChange, dstStart }, { uid }, services) {
    const asked = idsIn(participantIds);
    const moved = idsIn(movedAlarmIds);
    if (!asked) return malformed();
    const alarms = (await readOwnAlarms(services.db, uid)).filter(
      ({ timezoneSetting }) => timezoneSetting !== TIMEZONE_SETTINGS.EXPLICIT,
    );
    const affected = alarms.filter(({ id }) => !moved || moved.includes(id));
    const rings = (alarm: Alarm, receiver: string) => getPeopleWhoTakePart(alarm).some(({ id }) => id === receiver);
    const creatorName = String((await read(services.db, userFieldPath(uid, 'name'))) ?? '');
    const move = { creatorId: uid, creatorName, isDstChange: isDstChange === true, dstStart: dstStart === true };
    await Promise.all(
      asked.map((receiver) => {
        const names = affected.filter((alarm) => rings(alarm, receiver)).map(({ name }) => shorten(name, LONGEST_NAME));
        const takesPart = alarms.some((alarm) => peopleOf(alarm).includes(receiver));
        return receiver === uid || !takesPart ? undefined : tell(services, receiver, move, names).catch(reportUntold);
      }),
    );
    return success();
  },
};
