import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { ExistingUserRegistrationEntryPoints } from '../core/constants/analytics';
import type { RootState } from '../state/rootReducer';
import { ActionButton } from '../ui/controls/ActionButton';
import { showExistingUserRegistrationScreen } from '../ui/navigation/openers';
import { BigText, MyText } from '../ui/texts/MyText';

/** Who is signed in, and whether the phone has a connection. */
export function TrialSettings() {
  const { isConnected, authenticatedWithFirebase } = useSelector(({ appState }: RootState) => appState);
  const { name, mobileNumber } = useSelector(({ userInfo }: RootState) => userInfo);
  const navigation = useNavigation();
  const addNumber = () =>
    showExistingUserRegistrationScreen(navigation, ExistingUserRegistrationEntryPoints.SETTINGS_SCREEN);
  return (
    <>
      <BigText>{name}</BigText>
      <MyText>{isConnected && authenticatedWithFirebase ? 'Signed in' : 'Offline'}</MyText>
      {!mobileNumber && <ActionButton label="Add a phone number" onPress={addNumber} />}
    </>
  );
}
