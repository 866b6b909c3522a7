import { useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { getObjectWithId } from '../../core/Utils';
import type { RootState } from '../../state/rootReducer';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import type { ScreenProps } from '../../ui/navigation/stack';
import { FullPicture } from '../../ui/people/FullPicture';

/** The picture of a contact, as large as the screen. */
export function ShowContactImageScreen({ route }: ScreenProps<'ShowContactImageScreen'>) {
  const { contactId } = route.params;
  const images = useSelector(({ contacts }: RootState) => getObjectWithId(contacts.contacts, contactId)?.images);
  return (
    <ScreenContainer>
      <FullPicture images={images} label={I18n.t('profileImage')} />
    </ScreenContainer>
  );
}
