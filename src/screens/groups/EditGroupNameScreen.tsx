import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import { hasVisibleText } from '../../core/texts/visibleText';
import type { Dispatch } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { editGroupName } from '../../sync/people/groupChanges';
import { showAlert } from '../../ui/dialogs/alerts';
import { LabelledTextInput } from '../../ui/forms/LabelledTextInput';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { useEditPage } from '../../ui/frames/useEditPage';
import type { ScreenProps } from '../../ui/navigation/stack';

/** Closes as soon as the new name is on its way: what becomes of it shows above the group. */
export function EditGroupNameScreen({ route }: ScreenProps<'EditGroupNameScreen'>) {
  const { groupId, currentGroupName } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const [name, setName] = useState(currentGroupName);

  const save = (): boolean => {
    if (!hasVisibleText(name)) {
      showAlert(I18n.t('cantEditGroup'), I18n.t('specifyNameForGroup'));
      return false;
    }
    void dispatch(editGroupName(groupId, name.trim()));
    return true;
  };
  const onSave = async () => (await dispatch(whenOnline('cantEditGroup', save))) ?? false;
  const saveAndClose = useEditPage({ isChanged: false, onSave });

  return (
    <TilePage>
      <Tile>
        <LabelledTextInput
          labelText={I18n.t('name')}
          placeholder={I18n.t('enterNameForGroup')}
          value={name}
          onValueChange={setName}
          textInputProps={{ onSubmitEditing: saveAndClose }}
          style={{ borderBottomWidth: 0 }}
        />
      </Tile>
    </TilePage>
  );
}
