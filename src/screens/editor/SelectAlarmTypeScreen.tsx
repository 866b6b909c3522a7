import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { ExistingUserRegistrationEntryPoints, UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import type { AlarmType } from '../../model/records/alarm';
import type { RootState } from '../../state/rootReducer';
import { Touchable } from '../../ui/controls/Touchable';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { Icon } from '../../ui/icons/Icon';
import { showProvidePhoneNumberScreen } from '../../ui/navigation/openers';
import type { ScreenProps } from '../../ui/navigation/stack';
import { MediumText, PText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { Card } from '../../widgets/alarmFields/Card';
import { openNewAlarm } from './openNewAlarm';

/** Alarms that ring for others are only for users whom these can know by a number. */
const types = [
  { type: 'Personal', title: 'myself', icon: 'ic_personal_alarm_big', description: 'personalAlarmDescription' },
  {
    type: 'Group',
    title: 'group',
    icon: 'ic_group_alarm_big',
    description: 'groupAlarmDescription',
    withoutNumber: {
      text: 'phoneNumberRequiredGroupAlarmHeaderText',
      entryPoint: ExistingUserRegistrationEntryPoints.NEW_GROUP_ALARM,
    },
  },
  {
    type: 'Recipient',
    title: 'someoneElse',
    icon: 'ic_buddy_alarm_big',
    description: 'recipientAlarmDescription',
    withoutNumber: {
      text: 'phoneNumberRequiredBuddyAlarmHeaderText',
      entryPoint: ExistingUserRegistrationEntryPoints.NEW_BUDDY_ALARM,
    },
  },
] as const;

type TypeCardProps = {
  choice: (typeof types)[number];
  isExplained: boolean;
  onExplain: () => void;
  onChoose: () => void;
};

function TypeCard({ choice, isExplained, onExplain, onChoose }: TypeCardProps) {
  const { primary, darkTint } = useColorTheme();
  const title = I18n.t(choice.title);
  return (
    <Card>
      <Touchable role="link" aria-label={title} onPress={onChoose} style={styles.choice}>
        <Icon name={choice.icon} size={64} color={primary} />
        <View style={styles.texts}>
          <MediumText style={styles.title}>{title}</MediumText>
          <Touchable aria-expanded={isExplained} onPress={onExplain} style={styles.question}>
            <PText style={{ color: primary }}>{I18n.t('whatsThis')}</PText>
          </Touchable>
        </View>
        <Icon name="ic_chevron" color={darkTint} />
      </Touchable>
      {isExplained && <PText style={styles.description}>{I18n.t(choice.description)}</PText>}
    </Card>
  );
}

/** The first step to a new alarm: whom it is for. */
export function SelectAlarmTypeScreen({ navigation, route }: ScreenProps<'SelectAlarmTypeScreen'>) {
  const hasNoNumber = useSelector(({ userInfo }: RootState) => userInfo.mobileNumber === '');
  const [explained, setExplained] = useState<AlarmType>();
  useEffect(() => void logEvent(UserAnalyticsEvents.TAP_NEW_ALARM), []);

  const choose = (choice: (typeof types)[number]) => {
    if ('withoutNumber' in choice && hasNoNumber) {
      const { text, entryPoint } = choice.withoutNumber;
      showProvidePhoneNumberScreen(navigation, 'registrationRequired', [text], entryPoint, route.params?.onClose);
    } else {
      openNewAlarm(navigation, choice.type, route.params);
    }
  };
  return (
    <AppCanvas>
      <ScrollView contentContainerStyle={styles.content}>
        {types.map((choice) => (
          <TypeCard
            key={choice.type}
            choice={choice}
            isExplained={explained === choice.type}
            onExplain={() => setExplained(explained === choice.type ? undefined : choice.type)}
            onChoose={() => choose(choice)}
          />
        ))}
      </ScrollView>
    </AppCanvas>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 5 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 5, minHeight: 90 },
  texts: { flex: 1, alignItems: 'flex-start' },
  title: { fontWeight: 'bold', zIndex: 1 }, // the link below reacts on more than it shows, but not on this
  question: { paddingVertical: 5 },
  description: { padding: 5, paddingBottom: 10, lineHeight: 20 },
});
