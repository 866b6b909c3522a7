import { StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import { ACCEPT_ALARM, REJECT_ALARM } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import { Touchable } from '../controls/Touchable';
import { Icon, type IconName } from '../icons/Icon';
import { spokenAs } from '../icons/spokenAs';
import { useColorTheme } from '../theme';
import { avatarSizes } from './avatarSizes';
import { ContactAvatar, type ContactAvatarProps } from './ContactAvatar';

type PersonProps = Omit<ContactAvatarProps, 'style'>;

type BackupAvatarProps = PersonProps & {
  /** The person's answer to the alarm as a whole. */
  responseStatus?: string;
  showParticipantResponseStatus?: boolean;
};

type Badge = { color: string; sign: IconName; answer: TextKey };

function getBadge(responseStatus?: string): Badge {
  switch (responseStatus) {
    case ACCEPT_ALARM:
      return { color: colors.green, sign: 'ic_done', answer: 'takesPart' };
    case REJECT_ALARM:
      return { color: colors.red, sign: 'ic_close', answer: 'declined' };
    default:
      return { color: colors.orange, sign: 'ic_question', answer: 'pending' };
  }
}

/** A participant, with a badge for the answer given. */
export function BackupAvatar({
  responseStatus,
  showParticipantResponseStatus = true,
  size = 'large',
  ...person
}: BackupAvatarProps) {
  const { textBackgroundColor } = useColorTheme();
  const { diameter, badge, sign } = avatarSizes[size];
  const { color, sign: signName, answer } = getBadge(responseStatus);
  const { name } = person;
  return (
    <View
      {...spokenAs(showParticipantResponseStatus ? `${name}, ${I18n.t(answer)}` : name)}
      style={[styles.box, { width: diameter, height: diameter }]}
    >
      <ContactAvatar {...person} size={size} />
      {showParticipantResponseStatus && (
        <View
          style={[
            styles.badge,
            { width: badge, height: badge, backgroundColor: color, borderColor: textBackgroundColor },
          ]}
        >
          <Icon name={signName} size={sign} color={colors.white} />
        </View>
      )}
    </View>
  );
}

type ContactAvatarWithCrossProps = PersonProps & { onClickCross: () => void; removeLabel?: string };

/** A chosen person that can be taken out again. */
export function ContactAvatarWithCross({
  onClickCross,
  removeLabel,
  size = 'large',
  ...person
}: ContactAvatarWithCrossProps) {
  const { mediumTint, textBackgroundColor } = useColorTheme();
  const { diameter } = avatarSizes[size];
  return (
    <View style={[styles.box, { width: diameter, height: diameter }]}>
      <ContactAvatar {...person} size={size} />
      <Touchable
        aria-label={removeLabel}
        onPress={onClickCross}
        style={[styles.cross, { backgroundColor: mediumTint, borderColor: textBackgroundColor }]}
      >
        <Icon name="ic_close" size={10} color={colors.white} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: 2 },
  badge: {
    position: 'absolute',
    top: -6,
    right: -6,
    borderRadius: 10,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: {
    position: 'absolute',
    bottom: 0,
    right: -6,
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
