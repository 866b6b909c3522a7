/** The link of an alarm: whoever opens it gets a copy of it, and hears of its changes. */
import { newKey, updateDatabase } from '../../../cloud/database';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { Refusal } from '../../../cloud/getReason';
import { createShortLink } from '../../../cloud/shortLinks';
import { UserAnalyticsEvents } from '../../../core/constants/analytics';
import { DEEP_LINK_COMMANDS } from '../../../core/constants/links';
import { APP_WEBSITE_LINK } from '../../../core/constants/options';
import { I18n } from '../../../core/I18n';
import { waitForTime } from '../../../core/Utils';
import { isAlarmDeleted } from '../../../model/alarm/status';
import { alarmFieldPath, alarmLinkFieldPath, linkPath } from '../../../model/paths';
import type { Alarm } from '../../../model/records/alarm';
import { getOccurrenceAfter } from '../../../model/rings/occurrences';
import { session } from '../../../model/session';
import { getDateTimeAsStringInTimezone, getDateTimeAsStringWithTimezone } from '../../../model/time/texts';
import type { AsyncAction } from '../../../state/store';
import { whenOnline } from '../../account/NetworkUtils';
import { withProgress } from '../../line/withProgress';
import { sendChangesOf } from '../../queue/outbox';
import { readAlarm } from '../loading/read';

/** So long does the user wait: a slow line may take twenty seconds. A link that is made later is there for the next time. */
const MAKING_LIMIT = 30_000;

/** `relativeTimezone`: the time is that of the reader's own clock, whatever the zone. */
function describe(alarm: Alarm, relativeTimezone: boolean): string {
  const next = getOccurrenceAfter(alarm, session.now()) ?? alarm.date;
  const format = relativeTimezone ? getDateTimeAsStringInTimezone : getDateTimeAsStringWithTimezone;
  const dateString = format(next, alarm.creatorTimezone || session.timezone());
  return I18n.t('sharePersonalAlarmDeepLinkDescription', { dateString });
}

async function createLink(alarm: Alarm, relativeTimezone: boolean): Promise<string> {
  const { id, name } = alarm;
  const command = `command=${DEEP_LINK_COMMANDS.SUBSCRIBE_TO_ALARM}`;
  const deepLink = `${APP_WEBSITE_LINK}?${command}&alarmId=${id}&relativeTimezone=${relativeTimezone}`;
  const shown = { title: name, descriptionText: describe(alarm, relativeTimezone) };
  const url = await createShortLink(deepLink, shown, 'subscribe-to-alarm');
  await updateDatabase({
    [alarmLinkFieldPath(id, 'url')]: url,
    [alarmLinkFieldPath(id, 'relativeTimezone')]: relativeTimezone,
    [alarmFieldPath(id, 'lastUpdatedAt')]: session.sharedNow(),
    [linkPath(newKey())]: { dynamicLink: url, deepLink, relativeTimezone },
  });
  void logEvent(UserAnalyticsEvents.CREATE_PERSONAL_ALARM_LINK);
  return url;
}

const findOrCreateLink =
  (alarmId: string, relativeTimezone: boolean): AsyncAction<Promise<string>> =>
  async (dispatch) => {
    await dispatch(sendChangesOf(alarmId)); // the alarm itself may still have to be sent
    const alarm = await readAlarm(alarmId);
    if (!alarm || isAlarmDeleted(alarm)) {
      throw new Refusal(I18n.t('alarmDoesntExist'));
    }
    return alarm.link?.url ?? createLink(alarm, relativeTimezone);
  };

/** An alarm has one link for ever: a second attempt waits for the first, which a lost line may have held up. */
const underWay = new Map<string, Promise<string>>();

const makeLink =
  (alarmId: string, relativeTimezone: boolean): AsyncAction<Promise<string | undefined>> =>
  async (dispatch) => {
    const making =
      underWay.get(alarmId) ??
      dispatch(findOrCreateLink(alarmId, relativeTimezone)).finally(() => underWay.delete(alarmId));
    underWay.set(alarmId, making);
    let url: string | undefined;
    const texts = {
      doing: I18n.t('creatingLink'),
      failed: (error: string) => I18n.t('unableToCreateLink', { error }),
      context: 'Unable to create the link of an alarm',
    };
    await withProgress(texts, async () => {
      url = (await Promise.race([making, waitForTime(MAKING_LIMIT)])) ?? undefined;
      if (!url) {
        throw new Refusal(I18n.t('deviceOffline'));
      }
    });
    return url;
  };

/**
 * Made when it is first asked for, with that choice of the zone. Whoever follows somebody else's alarm passes on the link
 * of that one. Nothing if there is none for now, of which the user has been told.
 */
export const getSharingLink =
  ({ id, link, parentLink }: Alarm, relativeTimezone: boolean): AsyncAction<Promise<string | undefined>> =>
  async (dispatch) =>
    link?.url ?? parentLink?.url ?? dispatch(whenOnline('shareAlarm', () => dispatch(makeLink(id, relativeTimezone))));
