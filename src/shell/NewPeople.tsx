import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../core/I18n';
import { onAddContact } from '../device/ContactUtils';
import type { RootState } from '../state/rootReducer';
import type { Dispatch } from '../state/store';
import { withConnectAndAuthentication } from '../sync/NetworkUtils';
import { ActionButton } from '../ui/controls/ActionButton';
import { navigate } from '../ui/navigation/stack';

export function NewPeople() {
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const { isConnected, authenticatedWithFirebase } = useSelector(({ appState }: RootState) => appState);
  const openNewGroup = () =>
    withConnectAndAuthentication(
      () => navigate(navigation, 'NewGroupScreen'),
      isConnected,
      authenticatedWithFirebase,
      I18n.t('cantAddNewGroup'),
      I18n.t('deviceOffline'),
      dispatch,
    );
  return (
    <>
      <ActionButton label={I18n.t('newContact')} onPress={() => onAddContact(navigation)} />
      <ActionButton label={I18n.t('newGroup')} onPress={() => void openNewGroup()} />
    </>
  );
}
