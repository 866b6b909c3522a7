import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { colors } from '../../../core/colorThemes';
import { ParticipantStates } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { getShownResponse } from '../../../model/answers/places';
import type { OccurrenceResponse } from '../../../model/records/alarmActions';
import { session } from '../../../model/session';
import type { RootState } from '../../../state/rootReducer';
import { makeContactThumbnailSelector } from '../../../state/selectors/contacts';
import { ContextMenu } from '../../../ui/ContextMenu';
import { showTransientAlert } from '../../../ui/dialogs/toastList';
import { Icon } from '../../../ui/icons/Icon';
import { openAddress } from '../../../ui/navigation/links';
import { push, type NavigationHandle } from '../../../ui/navigation/stack';
import { BackupAvatar } from '../../../ui/people/BackupAvatar';
import { ConnectionName } from '../../../ui/people/ConnectionName';
import { LabelText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';
import type { Person } from './people';

/** Only who is among the user's contacts can be called, and has a page. */
function useNameHandlers({ id, name, mobileNumber, known }: Person, navigation: NavigationHandle) {
  if (id === session.userId()) {
    return {};
  }
  if (!known) {
    const tell = () => showTransientAlert({ message: I18n.t('personNotInContacts') });
    return { onNamePress: tell, onNameLongPress: tell };
  }
  const number = mobileNumber.replace(/[^\d+]/g, '');
  const view = () => push(navigation, 'ContactDetailsScreen', { contactId: id });
  return {
    onNamePress: view,
    onNameLongPress: () =>
      ContextMenu.show([
        { text: I18n.t('call', { name }), onPress: () => void openAddress(`tel:${number}`) },
        { text: I18n.t('text', { name }), onPress: () => void openAddress(`sms:${number}`) },
        { text: I18n.t('viewMember', { memberName: name }), onPress: view },
      ]),
  };
}

/** How far the alarm has come to a person: sent, on the phone, or seen. */
function DeliveryTick({ seenOn, deliveredOn }: Pick<Person, 'seenOn' | 'deliveredOn'>) {
  const { primary, mediumTint } = useColorTheme();
  const label = I18n.t(seenOn ? 'seen' : deliveredOn ? 'delivered' : 'sent');
  const name = seenOn || deliveredOn ? 'ic_seen' : 'ic_sent';
  return <Icon name={name} size={20} color={seenOn ? primary : mediumTint} label={label} />;
}

function AnswerSign({ response }: { response: OccurrenceResponse }) {
  return response === 'Confirm' ? (
    <Icon name="ic_thumb_up" size={20} color={colors.green} label={I18n.t('confirmed')} />
  ) : (
    <Icon name="ic_thumb_down" size={20} color={colors.red} label={I18n.t('declined')} />
  );
}

type PersonRowProps = {
  person: Person;
  /** To the occurrence that the page shows. */
  response?: OccurrenceResponse | undefined;
  showParticipantResponseStatus: boolean;
};

/** Someone who takes part in an alarm, and what is known of the answer. */
export function PersonRow({ person, response, showParticipantResponseStatus }: PersonRowProps) {
  const { id, name, known, part } = person;
  const handlers = useNameHandlers(person, useNavigation());
  const [selectThumbnail] = useState(makeContactThumbnailSelector);
  const avatarSource = useSelector((state: RootState) => selectThumbnail(state, { id }));
  const isExcluded = person.state === ParticipantStates.INACTIVE;
  return (
    <View style={[styles.row, isExcluded && styles.excluded]}>
      <BackupAvatar
        size="medium"
        name={name}
        avatarSource={avatarSource}
        responseStatus={getShownResponse(person)}
        showParticipantResponseStatus={showParticipantResponseStatus && !isExcluded}
      />
      <View style={styles.name}>
        <ConnectionName id={id} name={name} known={known} style={styles.wholeName} {...handlers} />
      </View>
      {isExcluded ? (
        <LabelText>{I18n.t('notAlerted')}</LabelText>
      ) : (
        <>
          <View style={styles.sign}>
            {part ? <LabelText numberOfLines={1}>{I18n.t(part)}</LabelText> : <DeliveryTick {...person} />}
          </View>
          <View style={styles.answer}>
            {part === 'recipient' && <DeliveryTick {...person} />}
            {response && <AnswerSign response={response} />}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  excluded: { opacity: 0.5 },
  name: { flexShrink: 1, flexGrow: 1 },
  wholeName: { maxWidth: '100%' },
  sign: { minWidth: 20, alignItems: 'flex-end' },
  answer: { width: 20 },
});
