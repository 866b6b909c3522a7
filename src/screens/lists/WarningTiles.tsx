import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { requestMissingPermissions } from '../../device/PermissionManager';
import { isOpenAdvice } from '../../model/checks/setupInstructions';
import type { SetupInstructions } from '../../model/records/user';
import { getSetupSummary } from '../../model/texts/setupInstructions';
import type { RootState } from '../../state/rootReducer';
import { requiredPermissionsEnabledSelector } from '../../state/selectors/settings';
import type { Dispatch } from '../../state/store';
import { isDateWrong } from '../../sync/account/takeOver';
import { handleReturn } from '../../sync/appData';
import { muteAllAlarms } from '../../sync/user/mute';
import { showSetupInstructions } from '../../sync/notices/setupInstructions';
import { Touchable } from '../../ui/controls/Touchable';
import type { NavigationHandle } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { useTileStyle } from '../../widgets/alarmRows/useTileStyle';

function WarningTile({ text, onPress }: { text: string; onPress: () => void }) {
  const { warningTileBackgroundColor: backgroundColor, warningTileTextColor: color } = useColorTheme();
  const tileStyle = useTileStyle(styles.tile);
  return (
    <Touchable onPress={onPress} style={[tileStyle, { backgroundColor }]}>
      <MyText style={[styles.text, { color }]}>{text}</MyText>
    </Touchable>
  );
}

type SetupTileProps = { advice: Partial<SetupInstructions>; navigation: NavigationHandle };

/** What helps on phones of this maker, until the user has done it. */
function SetupTile({ advice, navigation }: SetupTileProps) {
  if (!isOpenAdvice(advice)) {
    return null;
  }
  const show = () => {
    void showSetupInstructions(advice, navigation);
    void logEvent(UserAnalyticsEvents.TAP_ADDITIONAL_SETUP_INSTRUCTIONS_MESSAGE);
  };
  return <WarningTile text={getSetupSummary(advice.title)} onPress={show} />;
}

/** Why alarms may not ring on this phone, each with the way to change that. */
export function WarningTiles({ navigation }: { navigation: NavigationHandle }) {
  const dispatch = useDispatch<Dispatch>();
  const mayRing = useSelector((state: RootState) => requiredPermissionsEnabledSelector(state));
  const { isOnEarlierPhone, isStorageFull } = useSelector(({ appState }: RootState) => appState);
  const { muteAlarms, additionalSetupInstructions } = useSelector(({ userSettings }: RootState) => userSettings);
  return (
    <>
      {!mayRing && (
        <WarningTile
          text={I18n.t(isOnEarlierPhone ? 'earlierPhoneRings' : 'requiredPermissionsDisabledWarningAndroid')}
          onPress={() => void dispatch(requestMissingPermissions(navigation))}
        />
      )}
      {mayRing && isOnEarlierPhone && isDateWrong() && (
        <WarningTile text={I18n.t('earlierPhoneRingsForWrongDate')} onPress={() => dispatch(handleReturn())} />
      )}
      {isStorageFull && <WarningTile text={I18n.t('storageIsFull')} onPress={() => dispatch(handleReturn())} />}
      {muteAlarms && <WarningTile text={I18n.t('alarmsAreMuted')} onPress={() => dispatch(muteAllAlarms(false))} />}
      <SetupTile advice={additionalSetupInstructions} navigation={navigation} />
    </>
  );
}

const styles = StyleSheet.create({
  /** As high as its text. */
  tile: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: 48, alignItems: 'center' },
  text: { flex: 1, marginVertical: 10, marginHorizontal: 15, fontWeight: 'bold' },
});
