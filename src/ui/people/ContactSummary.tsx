import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { getObjectWithId } from '../../core/Utils';
import type { RootState } from '../../state/rootReducer';
import { CommonStyles } from '../CommonStyles';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { showContactInviteShareSheet } from '../phone/sharing';
import { MyText, SecondaryText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { ContactAvatar, type AvatarSource } from './ContactAvatar';

type ContactSummaryProps = {
  name: string;
  /** Without it the row leads to the contact's details. */
  mobileNumber?: string;
  avatarSource?: AvatarSource;
  onPress?: () => void;
  disabled?: boolean;
  blocked?: boolean;
  invitationPending?: boolean;
};

function PendingInvitation({ name }: { name: string }) {
  const { darkTint, primary } = useColorTheme();
  return (
    <View style={styles.invitation}>
      <MyText style={[styles.invited, { color: darkTint }]}>{I18n.t('invited')}</MyText>
      <Touchable onPress={() => showContactInviteShareSheet(name)}>
        <MyText style={{ color: primary }}>{I18n.t('resend')}</MyText>
      </Touchable>
    </View>
  );
}

type ContactLineProps = Pick<ContactSummaryProps, 'name' | 'mobileNumber' | 'avatarSource'> & { muted?: boolean };

/** What every row of a person or a group shows. */
export function ContactLine({ name, mobileNumber, avatarSource, muted = false }: ContactLineProps) {
  const { darkTint, textColor } = useColorTheme();
  return (
    <>
      <ContactAvatar size="medium" name={name} avatarSource={avatarSource} />
      <View style={styles.texts}>
        <MyText numberOfLines={1} style={{ color: muted ? darkTint : textColor }}>
          {name}
        </MyText>
        {!!mobileNumber && <SecondaryText>{mobileNumber}</SecondaryText>}
      </View>
    </>
  );
}

/** The row of a contact in lists. */
export function ContactSummary({
  name,
  mobileNumber,
  avatarSource,
  onPress,
  disabled = false,
  blocked,
  invitationPending,
}: ContactSummaryProps) {
  const { darkTint } = useColorTheme();
  return (
    <Touchable
      role={invitationPending ? 'link' : 'button'}
      disabled={disabled}
      onPress={onPress}
      style={CommonStyles.listItemSummaryContainer}
    >
      <ContactLine name={name} mobileNumber={mobileNumber} avatarSource={avatarSource} muted={disabled || blocked} />
      {invitationPending && <PendingInvitation name={name} />}
      {!mobileNumber && <Icon name="ic_chevron" size={25} color={darkTint} />}
    </Touchable>
  );
}

/** The same row with the picture that the user's contacts hold. */
export function ConnectedContactSummary({ id, ...row }: ContactSummaryProps & { id: string }) {
  const uri = useSelector(
    ({ contacts }: RootState) => getObjectWithId(contacts.contacts, id)?.images?.avatarThumbnailUrl,
  );
  return <ContactSummary {...row} avatarSource={uri ? { uri } : undefined} />;
}

const styles = StyleSheet.create({
  texts: { flex: 1, marginLeft: 10 },
  invitation: { flexDirection: 'row', alignItems: 'center', gap: 10, marginLeft: 10 },
  invited: { fontStyle: 'italic' },
});
