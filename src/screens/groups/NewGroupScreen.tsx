import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import { hasVisibleText } from '../../core/texts/visibleText';
import { mayBeUploaded, showImagePicker } from '../../device/ImageUtils';
import { createNewGroup, type NewGroup } from '../../model/groups/newGroup';
import type { AsyncAction, Dispatch } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { withProgress } from '../../sync/line/withProgress';
import { uploadGroupAvatar } from '../../sync/people/avatars';
import { addNewGroup } from '../../sync/people/newGroup';
import { showAlert } from '../../ui/dialogs/alerts';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { FieldFrame } from '../../ui/forms/FieldFrame';
import { LabelledTextInput } from '../../ui/forms/LabelledTextInput';
import { PhotoField } from '../../ui/forms/PhotoField';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { useEditPage } from '../../ui/frames/useEditPage';
import { navigate, type ScreenProps } from '../../ui/navigation/stack';
import { LabelText, MyText } from '../../ui/texts/MyText';

/** The group is there by now, whatever becomes of its picture. */
const uploadPicture =
  (groupId: string, path: string): AsyncAction =>
  (dispatch, getState) => {
    if (getState().appState.authenticatedWithFirebase) {
      void dispatch(uploadGroupAvatar(groupId, path));
    } else {
      showTransientAlert({ message: I18n.t('unableToUploadGroupAvatar') });
    }
  };

function findProblems(name: string, members: NewGroup['members']): string[] {
  return [
    ...(hasVisibleText(name) ? [] : [I18n.t('specifyNameForGroup')]),
    ...(members.length > 0 ? [] : [I18n.t('addAtLeastOneMemberToGroup')]),
  ];
}

/** Brings contacts together in a group, to which its creator always belongs. */
export function NewGroupScreen({ navigation }: ScreenProps<'NewGroupScreen'>) {
  const dispatch = useDispatch<Dispatch>();
  const [name, setName] = useState('');
  const [members, setMembers] = useState<NewGroup['members']>([]);
  const [picture, setPicture] = useState<string>();
  const sent = useRef<NewGroup>(undefined);

  const add = async (): Promise<boolean> => {
    const problems = findProblems(name, members);
    if (problems.length > 0) {
      showAlert(I18n.t('cantSaveGroup'), problems.join('\n'));
      return false;
    }
    const group = createNewGroup(name, members, sent.current);
    sent.current = group;
    const texts = {
      doing: I18n.t('addingGroup'),
      failed: (error: string) => I18n.t('unableToAddGroup', { error }),
      context: 'Unable to add group',
    };
    const isAdded = await withProgress(texts, () => dispatch(addNewGroup(group)));
    if (isAdded && picture) {
      dispatch(uploadPicture(group.groupId, picture));
    }
    return isAdded;
  };
  const onSave = async () => (await dispatch(whenOnline('cantEditGroup', add))) ?? false;
  useEditPage({ isChanged: false, onSave });

  const choosePicture = () =>
    showImagePicker(
      (chosen) => {
        if (mayBeUploaded(chosen)) setPicture(chosen.path);
      },
      () => setPicture(undefined),
      picture !== undefined,
    );
  const chooseMembers = () =>
    navigate(navigation, 'SelectMembersScreen', {
      multiSelect: true,
      selectedMembers: members,
      onSaveMembers: setMembers,
      headerTitle: I18n.t('selectMembers'),
    });

  return (
    <TilePage>
      <Tile>
        <PhotoField
          label={I18n.t('groupImage')}
          hint={I18n.t('enterNameAndUploadPhotoForGroup')}
          name={name}
          uri={picture}
          onPress={choosePicture}
        />
        <LabelledTextInput
          labelText={I18n.t('name')}
          placeholder={I18n.t('enterNameForGroup')}
          value={name}
          onValueChange={setName}
        />
        <FieldFrame onPress={chooseMembers} style={styles.lastField}>
          <LabelText>{I18n.t('members')}</LabelText>
          {[{ id: '', name: I18n.t('you') }, ...members].map((member) => (
            <MyText key={member.id} numberOfLines={1} style={styles.member}>
              {member.name}
            </MyText>
          ))}
        </FieldFrame>
      </Tile>
    </TilePage>
  );
}

const styles = StyleSheet.create({
  lastField: { borderBottomWidth: 0 },
  member: { marginTop: 5 },
});
