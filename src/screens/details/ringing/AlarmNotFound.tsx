import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../../core/constants/analytics';
import { I18n } from '../../../core/I18n';
import { escapeRegExp } from '../../../core/Utils';
import { cancelNotifications } from '../../../device/rings/AlarmManager';
import { reportMissingAlarm } from '../../../sync/alarms/report';
import { ActionButton } from '../../../ui/controls/ActionButton';
import { AppCanvas } from '../../../ui/frames/AppCanvas';
import { Icon } from '../../../ui/icons/Icon';
import { BigText } from '../../../ui/texts/MyText';
import { ParsedText } from '../../../ui/texts/ParsedText';

type AlarmNotFoundProps = {
  alarmId: string;
  /** Who missed it, for the analytics. */
  source: string;
  onClose: () => void;
};

/** Stands in place of an alarm that rings here and is not there any more. It can be kept from ringing again. */
export function AlarmNotFound({ alarmId, source, onClose }: AlarmNotFoundProps) {
  useEffect(() => reportMissingAlarm(source), [source]);
  const removal = { pattern: new RegExp(escapeRegExp(I18n.t('remove')), 'g'), style: styles.bold };
  const remove = () => {
    cancelNotifications(alarmId);
    onClose();
    void logEvent(UserAnalyticsEvents.REMOVED_INVALID_ALARM);
  };
  return (
    <AppCanvas>
      <ScrollView contentContainerStyle={styles.content}>
        <BigText style={styles.centred}>{I18n.t('alarmNotFound')}</BigText>
        <Icon name="broken-link" width={100} height={100} />
        <ParsedText rules={[removal]} style={styles.centred}>
          {I18n.t('alarmNotFoundMessage')}
        </ParsedText>
        <ActionButton label={I18n.t('remove')} outline={false} labelStyle={styles.label} onPress={remove} />
      </ScrollView>
    </AppCanvas>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: 20, gap: 20 },
  centred: { textAlign: 'center' },
  bold: { fontWeight: 'bold' },
  label: { fontSize: 18 },
});
