import { useNavigation } from '@react-navigation/native';
import isEqual from 'react-fast-compare';
import { useDispatch, useSelector } from 'react-redux';
import { UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { getRingerSettingsLabel } from '../../../model/alarm/ringerSettings';
import { createAlarmRepetitionString } from '../../../model/repeat/texts';
import { getPreReminderDurationAsString } from '../../../model/texts/preReminder';
import { getDateAsString } from '../../../model/time/texts';
import type { RootState } from '../../../state/rootReducer';
import { enabledAlarmCategoriesSelector } from '../../../state/selectors/alarms/categories';
import type { Dispatch } from '../../../state/store';
import { LabelledButtonWithIcon } from '../../../ui/forms/LabelledButton';
import { push } from '../../../ui/navigation/stack';
import { SecondaryText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';
import { Card } from '../../../widgets/alarmFields/Card';
import { reportRingerSettings } from '../../../widgets/alarmFields/reportRingerSettings';
import type { CardProps } from '../AlarmFields';
import { chooseEndDate } from '../choices/chooseEndDate';
import { chooseFormPreReminder } from '../choices/chooseFormPreReminder';
import { chooseRepetition } from '../choices/chooseRepetition';
import { FormRow } from './FormRow';
import { SlideIn } from './SlideIn';

function Repetition({ form, change, returning }: CardProps) {
  const { repeatType, repeat, endDate } = form;
  const navigation = useNavigation();
  return (
    <>
      <FormRow
        icon="ic_repeat"
        label="repeat"
        value={createAlarmRepetitionString(repeatType, repeat)}
        onPress={() => chooseRepetition(form, change, navigation)}
      />
      {repeatType !== '' && (
        <SlideIn isOn={returning.endDate}>
          <FormRow
            icon="ic_pause"
            label="endDate"
            value={endDate ? getDateAsString(endDate) : I18n.t('noEndDate')}
            onPress={() => chooseEndDate(form, change, navigation)}
          />
        </SlideIn>
      )}
    </>
  );
}

function Sound({ form, change }: CardProps) {
  const { ringerSettings } = form;
  const navigation = useNavigation();
  const choose = () =>
    push(navigation, 'SelectRingerSettingsScreen', {
      ringerSettings,
      onSaveRingerSettings(settings) {
        if (!isEqual(settings, ringerSettings)) {
          reportRingerSettings(ringerSettings, settings);
          change(() => ({ ringerSettings: settings }));
        }
      },
    });
  return (
    <LabelledButtonWithIcon
      iconSource="ic_volume"
      labelText={I18n.t('soundAndVibration')}
      buttonLabel={getRingerSettingsLabel(ringerSettings)}
      numberOfLines={2}
      onPress={choose}
    />
  );
}

function PreReminder({ form, change, edited }: CardProps) {
  const { type, preReminderDuration } = form;
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const text = getPreReminderDurationAsString(preReminderDuration);
  const isOnlyOwn = type === 'Group' && preReminderDuration > 0;
  return (
    <FormRow
      icon="ic_pre_reminder"
      label="preReminder"
      value={
        isOnlyOwn ? (
          <>
            {`${text}\n`}
            <SecondaryText>{I18n.t('preReminderGroupHelperText')}</SecondaryText>
          </>
        ) : (
          text
        )
      }
      onPress={() => dispatch(chooseFormPreReminder(form, change, navigation, edited))}
    />
  );
}

function Category({ form, change }: CardProps) {
  const { alarmCategoryId } = form;
  const navigation = useNavigation();
  const { darkTint } = useColorTheme();
  const category = useSelector((state: RootState) => enabledAlarmCategoriesSelector(state)[alarmCategoryId]);
  const choose = () =>
    push(navigation, 'AlarmCategoriesListScreen', {
      selectedAlarmCategoryId: alarmCategoryId,
      onSelectAlarmCategory: (id) => change(() => ({ alarmCategoryId: id })),
      onUnselectAlarmCategory: () => change(() => ({ alarmCategoryId: UNCATEGORIZED_ALARM_CATEGORY_ID })),
    });
  return (
    <FormRow
      icon="ic_category_view"
      label="alarmCategory"
      value={category?.name ?? I18n.t('uncategorizedCategoryName')}
      valueStyle={!category && { color: darkTint }}
      onPress={choose}
      isLast
    />
  );
}

/** How the alarm comes again, and how it sounds. */
export function RingingCard(props: CardProps) {
  return (
    <Card>
      <Repetition {...props} />
      <Sound {...props} />
      {props.form.type !== 'Recipient' && <PreReminder {...props} />}
      <Category {...props} />
    </Card>
  );
}
