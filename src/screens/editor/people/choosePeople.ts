import { ExistingUserRegistrationEntryPoints } from '../../../core/constants/analytics';
import { CascadingAlarmIntervals, RecipientAlarmIntervals } from '../../../core/constants/options';
import { isNameIn } from '../../../core/guards';
import { I18n } from '../../../core/I18n';
import type { AlarmForm } from '../../../model/editor/form';
import type { AsyncAction } from '../../../state/store';
import { showProvidePhoneNumberScreen } from '../../../ui/navigation/openers';
import { push, type NavigationHandle, type OwnNavigation } from '../../../ui/navigation/stack';
import { beginWay } from '../../../ui/routes/ringRoute';
import type { ChangeForm } from '../useAlarmForm';

/** Only whom others can reach by a number can have others take part. */
export const choosePeople =
  (form: AlarmForm, change: ChangeForm, navigation: OwnNavigation): AsyncAction =>
  (_dispatch, getState) => {
    if (getState().userInfo.mobileNumber === '') {
      showProvidePhoneNumberScreen(
        navigation,
        'registrationRequired',
        ['phoneNumberRequiredParticipantsHeaderText'],
        ExistingUserRegistrationEntryPoints.EDIT_PARTICIPANT_LIST,
        beginWay(navigation), // what was typed stays
      );
      return;
    }
    push(navigation, 'SelectBackupsScreen', {
      alarmType: form.type,
      selectedContacts: form.backupContacts,
      selectedGroup: form.backupGroup,
      onSaveBackups: (backupContacts, backupGroup) => change(() => ({ backupContacts, backupGroup })),
    });
  };

export function chooseBuddy({ recipient }: AlarmForm, change: ChangeForm, navigation: NavigationHandle): void {
  push(navigation, 'SelectMembersScreen', {
    multiSelect: false,
    selectedMembers: recipient ? [recipient] : [],
    onSaveMembers: ([buddy = null]) => change(() => ({ recipient: buddy })),
    headerTitle: I18n.t('selectRecipient'),
  });
}

/** Not offered any more, but alarms may have them. */
const OLD_INTERVALS = ['2hr', '3hr'];

type IntervalTable = Readonly<Record<string, { label: string; value: number }>>;

function getIntervalOptions(table: IntervalTable, chosen: string) {
  return Object.entries(table)
    .filter(([id]) => id === chosen || !OLD_INTERVALS.includes(id))
    .map(([id, { label, value }]) => ({ id, label, value }));
}

/** How long after each other participants are alerted, or how long after the buddy the alarm's creator is. */
export function chooseInterval(form: AlarmForm, change: ChangeForm, navigation: NavigationHandle): void {
  const { type, cascadingAlarmInterval, recipientAlarmInterval } = form;
  const isForBuddy = type === 'Recipient';
  const chosen = (isForBuddy ? recipientAlarmInterval : cascadingAlarmInterval) ?? '';
  const options = getIntervalOptions(isForBuddy ? RecipientAlarmIntervals : CascadingAlarmIntervals, chosen);
  const selected = options.find(({ id }) => id === chosen) ?? options[0];
  if (!selected) {
    return;
  }
  push(navigation, 'SelectCascadingAlarmIntervalScreen', {
    alarmType: type,
    cascadingAlarmIntervals: options,
    selectedCascadingAlarmInterval: selected,
    onSaveCascadingAlarmInterval(id) {
      if (isForBuddy && isNameIn(RecipientAlarmIntervals)(id)) {
        change(() => ({ recipientAlarmInterval: id }));
      } else if (!isForBuddy && isNameIn(CascadingAlarmIntervals)(id)) {
        change(() => ({ cascadingAlarmInterval: id }));
      }
    },
  });
}
