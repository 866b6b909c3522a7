import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { Dispatch } from '../../state/store';
import { renameContact } from '../../sync/people/contactChanges';
import { LabelledTextInput } from '../../ui/forms/LabelledTextInput';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { useEditPage } from '../../ui/frames/useEditPage';
import type { ScreenProps } from '../../ui/navigation/stack';
import { saveContactName } from './saveContactName';

/** Another name for a contact that was added by hand. */
export function EditContactNameScreen({ route }: ScreenProps<'EditContactNameScreen'>) {
  const { contactId, currentContactName } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const [name, setName] = useState(currentContactName);
  const onSave = () => dispatch(saveContactName(name, (newName) => renameContact(contactId, newName)));
  const save = useEditPage({ isChanged: false, onSave });
  return (
    <TilePage>
      <Tile>
        <LabelledTextInput
          labelText={I18n.t('name')}
          placeholder={I18n.t('enterNameForContact')}
          value={name}
          onValueChange={setName}
          autoCapitalize="words"
          textInputProps={{ onSubmitEditing: save }}
        />
      </Tile>
    </TilePage>
  );
}
