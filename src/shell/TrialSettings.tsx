import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { ExistingUserRegistrationEntryPoints } from '../core/constants/analytics';
import { I18n } from '../core/I18n';
import type { RootState } from '../state/rootReducer';
import type { Dispatch } from '../state/store';
import { changeSetting } from '../sync/user/settingChanges';
import { ActionButton } from '../ui/controls/ActionButton';
import { MySwitch } from '../ui/controls/MySwitch';
import { showExistingUserRegistrationScreen } from '../ui/navigation/openers';
import { BigText, MyText } from '../ui/texts/MyText';
import { changeSound } from './changeSound';

/** Who is signed in, and whether the phone has a connection. */
export function TrialSettings() {
  const { isConnected, authenticatedWithFirebase } = useSelector(({ appState }: RootState) => appState);
  const { name, mobileNumber } = useSelector(({ userInfo }: RootState) => userInfo);
  const navigation = useNavigation();
  const addNumber = () =>
    showExistingUserRegistrationScreen(navigation, ExistingUserRegistrationEntryPoints.SETTINGS_SCREEN);
  const dispatch = useDispatch<Dispatch>();
  const { specifyTimezoneForAlarm } = useSelector(({ userSettings }: RootState) => userSettings);
  return (
    <>
      <BigText>{name}</BigText>
      <MyText>{isConnected && authenticatedWithFirebase ? 'Signed in' : 'Offline'}</MyText>
      {!mobileNumber && <ActionButton label="Add a phone number" onPress={addNumber} />}
      <ActionButton label={I18n.t('soundAndVibration')} onPress={() => dispatch(changeSound(navigation))} />
      <MyText>Alarms in another time zone</MyText>
      <MySwitch
        aria-label="Alarms in another time zone"
        value={specifyTimezoneForAlarm}
        onValueChange={(isOn) => dispatch(changeSetting('specifyTimezoneForAlarm', isOn))}
      />
    </>
  );
}
