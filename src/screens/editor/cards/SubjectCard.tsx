import { useNavigation } from '@react-navigation/native';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { colors } from '../../../core/colorThemes';
import { TIMEZONE_SETTINGS } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { phone } from '../../../core/phone';
import { changeDate } from '../../../model/editor/changeDate';
import { getEarliestDate } from '../../../model/editor/dateChoices';
import { session } from '../../../model/session';
import { getPhoneDay } from '../../../model/time/days';
import { getLocalizedDayDateAsString, getLocalizedTimeAsString } from '../../../model/time/localeTexts';
import { getTimezoneDisplayString } from '../../../model/time/timezones';
import type { RootState } from '../../../state/rootReducer';
import type { Dispatch } from '../../../state/store';
import { Touchable } from '../../../ui/controls/Touchable';
import { showTransientAlert } from '../../../ui/dialogs/toastList';
import { FieldPair } from '../../../ui/forms/FieldPair';
import { LabelledButtonWithIcon } from '../../../ui/forms/LabelledButton';
import { Icon } from '../../../ui/icons/Icon';
import { showDatePicker, showTimePicker } from '../../../ui/pickers/showPickers';
import { Card } from '../../../widgets/alarmFields/Card';
import { chooseTimezone } from '../choices/chooseTimezone';
import type { CardProps } from '../AlarmFields';
import { FormRow } from './FormRow';
import { speakTitle } from './speakTitle';
import { TitleField } from './TitleField';

function getDayText(date: number, today: number): string {
  switch (getPhoneDay(date) - today) {
    case 0:
      return I18n.t('todayString');
    case 1:
      return I18n.t('tomorrowString');
    default:
      return getLocalizedDayDateAsString(date);
  }
}

function DateAndTime({ form, change }: CardProps) {
  const { date, type } = form;
  const navigation = useNavigation();
  const today = useSelector(() => getPhoneDay(session.now())); // a form may stay open past midnight
  const keep = (picked: number) => {
    const { noticeDuration } = changeDate(form, picked);
    change((latest) => changeDate(latest, picked).form); // an iPhone's keyboard corrects the title as it closes
    if (noticeDuration) {
      showTransientAlert({ message: I18n.t('alarmRepetitionAdjustedBasedOnNewDate'), duration: noticeDuration });
    }
  };
  const pickDay = () => {
    Keyboard.dismiss();
    showDatePicker(navigation, date, getEarliestDate(), keep);
  };
  return (
    <FieldPair>
      <LabelledButtonWithIcon
        iconSource="ic_date"
        labelText={I18n.t('date')}
        buttonLabel={getDayText(date, today)}
        buttonLabelStyle={styles.bold}
        onPress={pickDay}
      />
      <LabelledButtonWithIcon
        iconSource="ic_time"
        labelText={I18n.t(type === 'Recipient' ? 'timeForBuddy' : 'time')}
        buttonLabel={getLocalizedTimeAsString(date)}
        buttonLabelStyle={styles.bold}
        onPress={() => showTimePicker(navigation, date, keep)}
      />
    </FieldPair>
  );
}

function Timezone({ form, change }: CardProps) {
  const { timezoneSetting, creatorTimezone } = form;
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const isOffered = useSelector(({ userSettings }: RootState) => userSettings.specifyTimezoneForAlarm);
  const isPinned = timezoneSetting === TIMEZONE_SETTINGS.EXPLICIT;
  return isOffered || isPinned ? (
    <FormRow
      icon="ic_timezone"
      label="timezone"
      value={isPinned ? getTimezoneDisplayString(creatorTimezone) : I18n.t('deviceTimezone')}
      onPress={() => dispatch(chooseTimezone(form, change, navigation))}
    />
  ) : null;
}

function Title({ form, change }: CardProps) {
  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <TitleField form={form} change={change} />
      </View>
      {phone.os === 'android' && form.ringerSettings.announceAlarmName && (
        <Touchable aria-label={I18n.t('speakAlarmTitle')} onPress={() => void speakTitle(form)} style={styles.speak}>
          <Icon name="ic_play" color={colors.green} />
        </Touchable>
      )}
    </View>
  );
}

/** What rings when. */
export function SubjectCard(props: CardProps) {
  return (
    <Card>
      <DateAndTime {...props} />
      <Timezone {...props} />
      <Title {...props} />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  bold: { fontWeight: 'bold' },
  speak: { width: 48, alignItems: 'center', justifyContent: 'center' },
});
