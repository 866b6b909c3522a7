import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { getPhoneDay } from '../../model/time/days';
import { getDurationAsString } from '../../model/time/durations';
import { getLocalizedTimeAsString } from '../../model/time/localeTexts';
import type { DeviceCalendar } from '../../platform/services';
import { Touchable } from '../../ui/controls/Touchable';
import { showAlert } from '../../ui/dialogs/alerts';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { LabelledButton } from '../../ui/forms/LabelledButton';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { useEditPage } from '../../ui/frames/useEditPage';
import { Icon } from '../../ui/icons/Icon';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { push, type ScreenProps } from '../../ui/navigation/stack';
import { LabelText, MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { chooseCalendar, keepChoice, readLastChoice } from './calendarChoice';
import { createEventWriter } from './writeEvents';

type RowProps = Pick<DeviceCalendar, 'id' | 'title' | 'color'> & {
  selectedCalendarId: string;
  onChooseCalendar: (id: string) => void;
};

function CalendarSummary({ id, title, color, selectedCalendarId, onChooseCalendar }: RowProps) {
  const { listItemSelectedColor, darkTint } = useColorTheme();
  const isChosen = id === selectedCalendarId;
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={() => onChooseCalendar(id)}
      style={[styles.row, isChosen && { backgroundColor: listItemSelectedColor }]}
    >
      <View style={[styles.disc, { backgroundColor: color }]} />
      <MyText numberOfLines={1} style={styles.title}>
        {title}
      </MyText>
      {isChosen && <Icon name="ic_done" size={15} color={darkTint} />}
    </Touchable>
  );
}

/** Begins with the first calendar, and goes to what was chosen last once the phone has told it. */
function useCalendarChoice(calendars: DeviceCalendar[]) {
  const [choice, setChoice] = useState(() => chooseCalendar(calendars));
  const list = useRef<FlatList<DeviceCalendar>>(null);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    void readLastChoice().then((last) => {
      const found = chooseCalendar(calendars, last);
      setChoice(found);
      if (!last) {
        void keepChoice(found);
      }
      const index = calendars.findIndex(({ id }) => id === found.id);
      timer = setTimeout(() => list.current?.scrollToIndex({ index, viewPosition: 0.5 }), 100);
    });
    return () => clearTimeout(timer);
  }, [calendars]);
  const storeRef = (attached: FlatList<DeviceCalendar> | null) => void (list.current = attached);
  return { choice, setChoice, storeRef };
}

/** Copies an alarm into one of the phone's calendars. */
export function CalendarsListScreen({ navigation, route }: ScreenProps<'CalendarsListScreen'>) {
  const { date, calendars } = route.params;
  const { choice, setChoice, storeRef } = useCalendarChoice(calendars);
  const [writeEvents] = useState(() => createEventWriter(route.params));

  const save = async () => {
    await keepChoice(choice);
    const isSaved = await writeEvents(choice);
    showAlert(undefined, I18n.t(isSaved ? 'alarmSavedToCalendar' : 'unableToExportEventToCalendar'));
    if (isSaved) {
      void logEvent(UserAnalyticsEvents.SAVE_EVENT_TO_CALENDAR);
    }
    return isSaved;
  };
  useEditPage({ isChanged: false, onSave: save });

  const pickDuration = () =>
    push(navigation, 'ChooseDurationScreen', {
      initialDuration: choice.duration,
      isValidDuration: (duration) => getPhoneDay(date + duration) === getPhoneDay(date),
      handleInvalidDurationSelection: () => showTransientAlert({ message: I18n.t('selectDurationWithinTheSameDay') }),
      getDisplayTextForDuration: (duration) =>
        I18n.t('eventWillEndAt', { timeString: getLocalizedTimeAsString(date + duration) }),
      onSaveDuration: (duration) => setChoice((chosen) => ({ ...chosen, duration })),
    });

  return (
    <ScreenContainer>
      <LabelledButton
        labelText={I18n.t('durationOfEvent')}
        buttonLabel={getDurationAsString(choice.duration, I18n.t('minutes', { count: 0 }))}
        onPress={pickDuration}
        style={styles.duration}
      />
      <LabelText style={styles.label}>{I18n.t('calendar')}</LabelText>
      <ComponentListView
        data={calendars}
        component={CalendarSummary}
        otherProps={{
          selectedCalendarId: choice.id,
          onChooseCalendar: (id: string) => setChoice((chosen) => ({ ...chosen, id })),
        }}
        keyExtractor={({ id }) => id}
        renderSeparator
        storeRef={storeRef}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  duration: { marginHorizontal: 10 },
  label: { margin: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52, padding: 10 },
  disc: { width: 32, height: 32, borderRadius: 16 },
  title: { flex: 1 },
});
