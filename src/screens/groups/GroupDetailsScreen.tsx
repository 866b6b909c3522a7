import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { colors } from '../../core/colorThemes';
import { I18n } from '../../core/I18n';
import { session } from '../../model/session';
import type { RootState } from '../../state/rootReducer';
import { makeCommonAlarmsWithGroupSelector } from '../../state/selectors/alarms/commonAlarms';
import { makeContactThumbnailSelector } from '../../state/selectors/contacts';
import { makeGroupSelector, type NamedGroup } from '../../state/selectors/groups';
import type { Dispatch } from '../../state/store';
import { CommonStyles } from '../../ui/CommonStyles';
import { ActionButton } from '../../ui/controls/ActionButton';
import { CountRow } from '../../ui/controls/CountRow';
import { IconWithText } from '../../ui/controls/IconWithText';
import { Separator, SeparatorWithTitle } from '../../ui/controls/lines';
import { Touchable } from '../../ui/controls/Touchable';
import { EntityNotFound } from '../../ui/frames/EntityNotFound';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { Icon } from '../../ui/icons/Icon';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { navigate, push, removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { ConnectionName } from '../../ui/people/ConnectionName';
import { ContactAvatar, toAvatarSource } from '../../ui/people/ContactAvatar';
import { BigText, MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { alertPeopleFromHeader } from '../../widgets/alertPeople/alertPeople';
import { AlertPeopleFab } from '../../widgets/alertPeople/AlertPeopleFab';
import { askToLeave, chooseNewMembers, openMemberMenu } from './changeGroup';
import { changeGroupPicture } from './groupPicture';

type Member = NamedGroup['members'][number];

function MemberRow({ onPress, ...member }: Member & { onPress: (member: Member) => void }) {
  const { id, name, known, role } = member;
  const { darkTint } = useColorTheme();
  const [selectThumbnail] = useState(makeContactThumbnailSelector);
  const thumbnail = useSelector((state: RootState) => selectThumbnail(state, { id }));
  return (
    <Touchable onPress={() => onPress(member)} style={CommonStyles.listItemSummaryContainer}>
      <ContactAvatar size="medium" name={name} avatarSource={thumbnail} />
      <View style={styles.memberName}>
        <ConnectionName id={id} name={name} known={known} style={styles.wide} />
      </View>
      {role === 'admin' && <MyText style={{ color: darkTint }}>{I18n.t('admin')}</MyText>}
    </Touchable>
  );
}

type HeadProps = { group: NamedGroup; onEditPicture: () => void; onEditName: () => void; onAlert: () => void };

function Head({ group: { name, images }, onEditPicture, onEditName, onAlert }: HeadProps) {
  const { primary, mediumTint } = useColorTheme();
  const thumbnail = toAvatarSource(images);
  return (
    <View style={styles.head}>
      <Touchable aria-label={I18n.t('groupImage')} onPress={onEditPicture}>
        {thumbnail ? (
          <ContactAvatar name={name} avatarSource={thumbnail} />
        ) : (
          <View style={[CommonStyles.editProfileImage, { backgroundColor: mediumTint, margin: 0 }]}>
            <Icon name="ic_photo_camera" color={colors.white} />
          </View>
        )}
      </Touchable>
      <Touchable onPress={onEditName} style={styles.name}>
        <BigText>{name}</BigText>
      </Touchable>
      <Touchable aria-label={I18n.t('alertGroup', { name })} onPress={onAlert}>
        <Icon name="ic_instant_alarm" size={28} color={primary} />
      </Touchable>
    </View>
  );
}

const withoutUser = ({ id, name, members }: NamedGroup) => ({
  id,
  name,
  members: members.filter((member) => member.id !== session.userId()),
});

type DetailsProps = {
  group: NamedGroup;
  navigation: ScreenProps<'GroupDetailsScreen'>['navigation'];
  close: () => void;
};

function GroupDetails({ group, navigation, close }: DetailsProps) {
  const { id: groupId, name, members, images } = group;
  const dispatch = useDispatch<Dispatch>();
  const [selectAlarms] = useState(makeCommonAlarmsWithGroupSelector);
  const count = useSelector((state: RootState) => selectAlarms(state, { groupId }).groupAlarms.length);
  const page = { group, navigation, close };

  const editPicture = () =>
    images?.avatarThumbnailUrl
      ? push(navigation, 'ShowGroupImageScreen', { groupId })
      : dispatch(changeGroupPicture(groupId, { canDelete: false }));
  const header = (
    <>
      <Head
        group={group}
        onEditPicture={editPicture}
        onEditName={() => navigate(navigation, 'EditGroupNameScreen', { groupId, currentGroupName: name })}
        onAlert={() => void dispatch(alertPeopleFromHeader({ selectedGroup: withoutUser(group) }, navigation))}
      />
      <Separator />
      <CountRow
        label={I18n.t('alarmsInCommon')}
        count={count}
        onPress={() => navigate(navigation, 'GroupAlarmsScreen', { groupId, group: { id: groupId, name, members } })}
      />
      <SeparatorWithTitle title={I18n.t('numMembersInGroup', { count: members.length })} />
      <IconWithText
        imageSource="ic_add"
        label={I18n.t('addMembers')}
        labelStyle={styles.addMembers}
        onPress={() => dispatch(chooseNewMembers(page))}
      />
    </>
  );
  return (
    <ComponentListView
      data={[...members].sort((a, b) => a.order - b.order)}
      component={MemberRow}
      otherProps={{ onPress: (member: Member) => dispatch(openMemberMenu(member, page)) }}
      keyExtractor={({ id }) => id}
      renderSeparator
      separatorStyle={styles.separator}
      header={header}
      footer={
        <ActionButton
          label={I18n.t('leaveGroup')}
          onPress={() => dispatch(askToLeave(page))}
          containerStyle={styles.leave}
        />
      }
    />
  );
}

/** One group, and all that its members can do with it. */
export function GroupDetailsScreen({ navigation, route }: ScreenProps<'GroupDetailsScreen'>) {
  const { groupId } = route.params;
  const [selectGroup] = useState(makeGroupSelector);
  const stored = useSelector((state: RootState) => selectGroup(state, { groupId }));
  const group = stored.id && !stored.isRemovedGroup ? stored : undefined;
  const close = () => removeRoute(navigation, route.key);
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      {group ? (
        <GroupDetails group={group} navigation={navigation} close={close} />
      ) : (
        <EntityNotFound entityType={I18n.t('entityGroup')} goBack={close} />
      )}
      <AlertPeopleFab name={group?.name ?? ''} people={group && { selectedGroup: withoutUser(group) }} />
    </SafeAreaScreenContainer>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  name: { flex: 1, minHeight: 48, justifyContent: 'center' },
  memberName: { flex: 1, marginLeft: 10 },
  /** Begins where the names do. */
  addMembers: { marginLeft: 10 },
  wide: { maxWidth: '100%' },
  separator: { marginLeft: 48 },
  leave: { marginTop: 25, marginBottom: 100 },
});
