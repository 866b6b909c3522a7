import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { colors } from '../../core/colorThemes';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { Permissions, QUOREL_WEB_ADDRESS } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { CodeScanner } from '../../platform/media/CodeScanner';
import { permissions } from '../../platform/permissions';
import type { Dispatch } from '../../state/store';
import { pairWebCompanion } from '../../sync/account/webCompanion';
import { ActionButton } from '../../ui/controls/ActionButton';
import { ScrollPage } from '../../ui/frames/ScrollPage';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { requestPermission } from '../../ui/phone/permissionRequests';
import { openAppSettings } from '../../ui/phone/settings';
import { MyText } from '../../ui/texts/MyText';
import { ParsedText } from '../../ui/texts/ParsedText';

/** What stands above and below the camera's picture. */
const HEIGHT_OF_THE_REST = 300;

async function mayUseCamera(): Promise<boolean> {
  const status = await permissions.check(Permissions.CAMERA);
  return (status === 'denied' ? await requestPermission(Permissions.CAMERA) : status) === 'granted';
}

function NoCamera() {
  const isIos = phone.os === 'ios';
  return (
    <View style={styles.refused}>
      <MyText>{I18n.t(isIos ? 'permissionDeniedToAccessCameraIos' : 'permissionDeniedToAccessCameraAndroid')}</MyText>
      <ActionButton label={I18n.t('openSettings')} onPress={() => void openAppSettings()} />
    </View>
  );
}

/** Reads the code that a browser shows, and signs that browser in. */
export function QrCodeScanScreen({ navigation, route }: ScreenProps<'QrCodeScanScreen'>) {
  const dispatch = useDispatch<Dispatch>();
  const { height } = useWindowDimensions();
  const [hasCamera, setHasCamera] = useState(false);
  const isRead = useRef(false);

  useEffect(() => {
    mayUseCamera().then(setHasCamera, (error: unknown) => logError(error, 'Unable to ask for the camera'));
  }, []);

  const read = (code: string) => {
    if (!isRead.current) {
      isRead.current = true;
      void dispatch(pairWebCompanion(code));
      void logEvent(UserAnalyticsEvents.WEB_LOGIN_QR_CODE_SCANNED);
      removeRoute(navigation, route.key);
    }
  };
  const giveUp = (reason: string) => {
    logError(new Error(reason), 'Unable to use the camera');
    setHasCamera(false);
  };

  return (
    <ScrollPage>
      {hasCamera ? (
        <>
          <ParsedText rules={[{ pattern: /\S+\/web\b/, style: styles.address }]} style={styles.text}>
            {I18n.t('scanQrCode', { address: QUOREL_WEB_ADDRESS })}
          </ParsedText>
          <View style={[styles.camera, { height: height - HEIGHT_OF_THE_REST }]}>
            <CodeScanner onRead={read} onFailure={giveUp} />
            <View style={styles.frame} />
          </View>
        </>
      ) : (
        <NoCamera />
      )}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  refused: { padding: 15, gap: 20 },
  text: { padding: 15 },
  address: { fontWeight: 'bold' },
  camera: { marginTop: phone.os === 'android' ? 10 : 0, alignItems: 'center', justifyContent: 'center' },
  frame: { width: 220, aspectRatio: 1, borderWidth: 3, borderRadius: 10, borderColor: colors.white },
});
