import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { AvatarImages } from '../../model/records/images';
import { CommonStyles } from '../../ui/CommonStyles';
import { Touchable } from '../../ui/controls/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { toAvatarSource } from '../../ui/people/ContactAvatar';
import { ContactLine } from '../../ui/people/ContactSummary';
import { useColorTheme } from '../../ui/theme';

/** Somebody, or a group, that can be chosen. */
export type Choice = {
  id: string;
  name: string;
  mobileNumber?: string;
  images?: AvatarImages;
  blocked?: boolean;
  selected: boolean;
  disabled?: boolean;
};

type ChoiceRowProps = Choice & { onSelect: (id: string, select: boolean) => void };

export const ChoiceRow = memo(function ChoiceRow(props: ChoiceRowProps) {
  const { id, name, mobileNumber, images, blocked = false, selected, disabled = false, onSelect } = props;
  const { listItemSelectedColor, darkTint, mediumTint } = useColorTheme();
  return (
    <Touchable
      role="checkbox"
      aria-checked={selected}
      disabled={disabled}
      onPress={() => onSelect(id, !selected)}
      style={[CommonStyles.listItemSummaryContainer, selected && { backgroundColor: listItemSelectedColor }]}
    >
      <ContactLine
        name={name}
        mobileNumber={mobileNumber}
        avatarSource={toAvatarSource(images)}
        muted={disabled || blocked}
      />
      {selected && <Icon name="ic_done" size={15} color={disabled ? mediumTint : darkTint} style={styles.check} />}
    </Touchable>
  );
});

const styles = StyleSheet.create({ check: { marginHorizontal: 10 } });
