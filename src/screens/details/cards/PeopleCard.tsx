import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AlarmCreationModes } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { findLatestAcknowledgement } from '../../../model/alarm/acknowledgements';
import type { RootState } from '../../../state/rootReducer';
import { groupNameSelector } from '../../../state/selectors/groups';
import { ChatIcon } from '../../../ui/controls/ChatIcon';
import { Touchable } from '../../../ui/controls/Touchable';
import { LabelledText } from '../../../ui/forms/LabelledText';
import { push } from '../../../ui/navigation/stack';
import { LabelText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';
import { Card } from '../../../widgets/alarmFields/Card';
import { getIntervalLabel } from './fields';
import { listPeople } from './people';
import { PersonRow } from './PersonRow';
import type { ShownAlarm } from '../useShownAlarm';

function ChatButton({ alarm }: Pick<ShownAlarm, 'alarm'>) {
  const { id: alarmId, name: alarmName, isDeleted } = alarm;
  const status = alarm.status && !isDeleted;
  const { primary } = useColorTheme();
  const navigation = useNavigation();
  const unseenMessages = useSelector((state: RootState) => state.conversations.alarms[alarmId]?.unseenMessages);
  return (
    <Touchable
      onPress={() => push(navigation, 'AlarmConversationScreen', { alarmId, alarmName, status })}
      style={styles.chat}
    >
      <ChatIcon unseenMessages={unseenMessages ?? 0} />
      <LabelText style={{ color: primary }}>{I18n.t('chat')}</LabelText>
    </Touchable>
  );
}

/** Who takes part, how each of them answered, and the way to their chat. */
export function PeopleCard({ alarm, isOwn, answers }: ShownAlarm) {
  const group = useSelector((state: RootState) => groupNameSelector(state, alarm.backupGroup));
  const showsResponses = alarm.creationMode !== AlarmCreationModes.INSTANT_ALARM && !alarm.isDeleted;
  return (
    <Card>
      <View style={styles.people}>
        <View style={styles.heading}>
          <View style={styles.labels}>
            <LabelText>{I18n.t('participants')}</LabelText>
            {!!group && <LabelText>{I18n.t('groupName', { name: group })}</LabelText>}
          </View>
          <ChatButton alarm={alarm} />
        </View>
        {listPeople({ alarm }).map((person) => (
          <PersonRow
            key={person.id}
            person={person}
            response={alarm.type === 'Group' ? findLatestAcknowledgement(answers[person.id])?.response : undefined}
            showParticipantResponseStatus={showsResponses}
          />
        ))}
      </View>
      {isOwn && alarm.type === 'Personal' && !alarm.isDeleted && (
        <LabelledText
          label={I18n.t('cascadingAlarmInterval')}
          text={getIntervalLabel(alarm)}
          style={{ borderBottomWidth: 0 }}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  people: { padding: 5, gap: 5 },
  heading: { flexDirection: 'row', alignItems: 'flex-start' },
  labels: { flex: 1, gap: 5 },
  chat: { minWidth: 48, alignItems: 'center' },
});
