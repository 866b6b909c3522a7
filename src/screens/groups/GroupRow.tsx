import { memo } from 'react';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import { session } from '../../model/session';
import type { NamedGroup } from '../../state/selectors/groups';
import type { Dispatch } from '../../state/store';
import { forgetGroup } from '../../sync/people/groupChanges';
import { CommonStyles } from '../../ui/CommonStyles';
import { ContextMenu } from '../../ui/ContextMenu';
import { Touchable } from '../../ui/controls/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { ComponentListView, type ListOptions } from '../../ui/lists/ComponentListView';
import { navigate } from '../../ui/navigation/stack';
import { ContactAvatar, toAvatarSource } from '../../ui/people/ContactAvatar';
import { LabelText, MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

/** Who is in it, or why it is only a memory. */
function describeGroup({ isRemovedGroup, state, members }: NamedGroup): string {
  if (isRemovedGroup) {
    return state ?? '';
  }
  const nameOf = ({ id, name, known }: NamedGroup['members'][number]): string => {
    if (id === session.userId()) {
      return I18n.t('you');
    }
    return known ? name : `~${name}`;
  };
  return [...members]
    .sort((a, b) => a.order - b.order)
    .map(nameOf)
    .join(', ');
}

const GroupRow = memo(function GroupRow(group: NamedGroup) {
  const { id, name, images, isRemovedGroup } = group;
  const { darkTint } = useColorTheme();
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const showRemoval = () =>
    ContextMenu.show([
      { text: I18n.t('removeGroup'), isDestructive: true, onPress: () => void dispatch(forgetGroup(id)) },
    ]);
  return (
    <Touchable
      onPress={isRemovedGroup ? showRemoval : () => navigate(navigation, 'GroupDetailsScreen', { groupId: id })}
      style={CommonStyles.listItemSummaryContainer}
    >
      <ContactAvatar size="medium" name={name} avatarSource={toAvatarSource(images)} />
      <View style={styles.texts}>
        <MyText numberOfLines={1}>{name}</MyText>
        <LabelText numberOfLines={1}>{describeGroup(group)}</LabelText>
      </View>
      <Icon name="ic_chevron" size={25} color={darkTint} />
    </Touchable>
  );
});

type GroupListProps = Pick<ListOptions<NamedGroup>, 'searchText' | 'footer'> & { groups: readonly NamedGroup[] };

export function GroupList({ groups, ...options }: GroupListProps) {
  return (
    <ComponentListView
      {...options}
      data={groups}
      component={GroupRow}
      keyExtractor={({ id }) => id}
      renderSeparator
      separatorStyle={styles.separator}
      containerStyle={CommonStyles.sceneContainer}
    />
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, marginLeft: 10 },
  separator: { marginLeft: 48 },
});
