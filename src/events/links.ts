/** Links that put an alarm on this phone: a new one, a copy of one that somebody shares, or a group alarm to join. */
import { getReason } from '../cloud/getReason';
import { logEvent } from '../cloud/FirebaseProxy';
import { readFullLink } from '../cloud/shortLinks';
import { ParticipantStates } from '../core/constants/alarm';
import {
  ExistingUserRegistrationEntryPoints,
  PERSONAL_ALARM_LINK_SOURCES,
  UserAnalyticsEventParameters,
  UserAnalyticsEvents,
} from '../core/constants/analytics';
import { DEEP_LINK_COMMANDS } from '../core/constants/links';
import { GlobalConfig } from '../core/GlobalConfig';
import { I18n } from '../core/I18n';
import { logError } from '../core/LogUtils';
import { phone } from '../core/phone';
import { requestMissingPermissions } from '../device/PermissionManager';
import { findOwnParticipant } from '../model/alarm/participants';
import type { AlarmForm } from '../model/editor/form';
import { makeAlarm } from '../model/editor/makeAlarm';
import { copySharedAlarm } from '../model/links/followedCopy';
import { mayJoin } from '../model/links/mayJoin';
import { readLink, type LinkRequest } from '../model/links/readLink';
import type { Alarm } from '../model/records/alarm';
import { session } from '../model/session';
import { on } from '../platform/phone';
import type { Stop } from '../platform/services';
import { share } from '../platform/share';
import { StorageManager } from '../platform/storage/StorageManager';
import type { RootState } from '../state/rootReducer';
import { findStoredAlarm } from '../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../state/store';
import { whenOnline } from '../sync/account/NetworkUtils';
import { addAlarm } from '../sync/alarms/changes';
import { joinGroupAlarm } from '../sync/alarms/links/join';
import { canCreateNewAlarm } from '../sync/alarms/limit';
import { readSharedAlarm, waitForExistingAlarms } from '../sync/alarms/links/shared';
import { waitForAlarms } from '../ui/dialogs/alarmCover';
import { showAlert } from '../ui/dialogs/alerts';
import { showProvidePhoneNumberScreen } from '../ui/navigation/openers';
import type { OwnNavigation } from '../ui/navigation/stack';
import { beginWay } from '../ui/routes/ringRoute';
import { describeKnown, describeNew, INVALID, showOutcome, type Outcome } from './linkOutcome';

/** Nothing when the user has been told already. */
type Act = AsyncAction<Promise<Outcome | undefined>>;

const reportSource = (source: string) =>
  void logEvent(UserAnalyticsEvents.CREATE_PERSONAL_ALARM_FROM_LINK, {
    [UserAnalyticsEventParameters.ENTRY_POINT]: source,
  });

const keep =
  (alarm: Alarm): AsyncAction<Outcome> =>
  (dispatch) => {
    dispatch(addAlarm(alarm));
    return { ...describeNew(alarm), alarm };
  };

const makeNew =
  (form: AlarmForm): Act =>
  async (dispatch, getState) => {
    reportSource(PERSONAL_ALARM_LINK_SOURCES.FIREBASE_CONSOLE);
    return dispatch(keep(makeAlarm(form, getState().userInfo)));
  };

const follow =
  (alarmId: string): Act =>
  async (dispatch, getState) => {
    await dispatch(waitForExistingAlarms());
    const shared = await dispatch(readSharedAlarm(alarmId));
    reportSource(PERSONAL_ALARM_LINK_SOURCES.SHAREABLE_ALARM_LINK);
    const link = shared?.link;
    const copy = link && copySharedAlarm(shared, link, getState().userInfo);
    if (!copy) {
      return INVALID;
    }
    const { alarms, backupAlarms } = getState();
    const known = [...alarms.alarms, ...backupAlarms.alarms].find(
      (alarm) => alarm.link?.url === link.url || alarm.parentLink?.url === link.url,
    );
    return known ? describeKnown(known) : dispatch(keep(copy));
  };

/** Whoever leaves a group keeps an entry in its alarms, which no longer ring here. */
const hasLeft = ({ groups }: RootState, { backupGroup, state }: Alarm): boolean =>
  state === ParticipantStates.INACTIVE &&
  !groups.groups.some(({ id, isRemovedGroup }) => id === backupGroup?.id && !isRemovedGroup);

const join =
  (alarmId: string): Act =>
  async (dispatch, getState) => {
    await dispatch(waitForExistingAlarms());
    const alarm = findStoredAlarm(getState(), alarmId) ?? (await dispatch(readSharedAlarm(alarmId)));
    if (alarm && (alarm.creator === session.userId() || (findOwnParticipant(alarm) && !hasLeft(getState(), alarm)))) {
      return describeKnown(alarm);
    }
    // It would not ring for whoever has blocked its creator.
    if (!alarm || !mayJoin(alarm) || getState().userInfo.blockedContacts.includes(alarm.creator)) {
      return INVALID;
    }
    return (await dispatch(joinGroupAlarm(alarm))) ? describeNew(alarm) : undefined;
  };

/** Whether the user may have what the link offers. Whoever may not is told why. */
const isAllowed =
  ({ command }: LinkRequest, stack: OwnNavigation): AsyncAction<boolean> =>
  (dispatch, getState) => {
    if (command !== DEEP_LINK_COMMANDS.JOIN_ALARM) {
      return dispatch(canCreateNewAlarm(stack));
    }
    if (getState().userInfo.mobileNumber) {
      return true;
    }
    const { NEW_GROUP_ALARM } = ExistingUserRegistrationEntryPoints;
    showProvidePhoneNumberScreen(
      stack,
      'registrationRequired',
      ['phoneNumberRequiredGroupAlarmHeaderText'],
      NEW_GROUP_ALARM,
      beginWay(stack),
    );
    return false;
  };

const online = <Result>(work: () => Promise<Result>) => whenOnline('deepLinkNoLongerValidTitle', work);

const act =
  (address: string, stack: OwnNavigation): Act =>
  async (dispatch) => {
    let request = readLink(address);
    if (!request) {
      const link = await dispatch(online(() => readFullLink(address)));
      if (link === undefined) {
        return undefined;
      }
      request = readLink(link);
      await waitForAlarms();
    }
    if (!request) {
      return INVALID;
    }
    if (!dispatch(isAllowed(request, stack))) {
      return undefined;
    }
    if (request.command === DEEP_LINK_COMMANDS.NEW_ALARM) {
      return dispatch(makeNew(request.form));
    }
    const { command, alarmId } = request;
    return dispatch(
      online(() => dispatch(command === DEEP_LINK_COMMANDS.JOIN_ALARM ? join(alarmId) : follow(alarmId))),
    );
  };

/** Nothing may lie above an alarm that rings: the answer comes after it. */
const actAndTell =
  (address: string, stack: OwnNavigation): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    try {
      await waitForAlarms();
      const outcome = await dispatch(act(address, stack));
      await waitForAlarms();
      if (outcome) {
        showOutcome(outcome, stack);
      }
      if (outcome?.title === 'createdAlarmFromDeepLinkTitle') {
        void dispatch(requestMissingPermissions(stack));
      }
    } catch (error) {
      logError(error, 'Unable to open a link');
      await waitForAlarms();
      showAlert(I18n.t('deepLinkNoLongerValidTitle'), getReason(error));
    }
  };

let previous: Promise<void> = Promise.resolve();

/** One after the other: whoever taps twice is told that the alarm is there already. */
export const openLink =
  (address: string, stack: OwnNavigation): AsyncAction<Promise<void>> =>
  (dispatch) => {
    previous = previous.then(() => dispatch(actAndTell(address, stack)));
    return previous;
  };

/** Links that are opened while the app runs. */
export const followLinks =
  (stack: OwnNavigation): AsyncAction<Stop> =>
  (dispatch) =>
    on('linkOpened', (address) => {
      void logEvent(UserAnalyticsEvents.OPEN_LINK_EVENT);
      void dispatch(openLink(address, stack));
    });

/**
 * The one that started the app. It may need the backend, and so waits for the first sign-in. An app that Android has ended
 * begins anew with the link that had opened it before, which would make the same alarm day after day. The other links find
 * what is there already.
 */
export const openInitialLink =
  (stack: OwnNavigation): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const address = (await share.getInitialLink()) ?? '';
    if (GlobalConfig.initialDeepLinkHandled) {
      return;
    }
    const { lastInitialLink } = await StorageManager.retrieveData(['lastInitialLink']);
    const isAgain =
      phone.os === 'android' &&
      address === lastInitialLink &&
      readLink(address)?.command === DEEP_LINK_COMMANDS.NEW_ALARM;
    if (address && !isAgain) {
      GlobalConfig.initialDeepLinkHandled = true;
      void logEvent(UserAnalyticsEvents.INITIAL_LINK_EVENT);
      await dispatch(openLink(address, stack));
    }
    await StorageManager.storeData({ lastInitialLink: address });
  };
