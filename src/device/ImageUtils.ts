import { Permissions, type DevicePermission } from '../core/constants/options';
import { GlobalConfig } from '../core/GlobalConfig';
import { I18n } from '../core/I18n';
import { logError } from '../core/LogUtils';
import { phone } from '../core/phone';
import type { TextKey } from '../i18n/en';
import { device } from '../platform/device';
import { permissions } from '../platform/permissions';
import { pictures } from '../platform/media/pictures';
import type { Picture } from '../platform/services';
import { ContextMenu } from '../ui/ContextMenu';
import { showAlert } from '../ui/dialogs/alerts';
import { openAppSettings } from '../ui/phone/settings';

/** Pictures are shown small, and every phone that sees them has to load them. */
const QUALITY = 0.2;

/** From this version on Android itself shows the pictures, and gives the app only the chosen one. */
const FIRST_WITH_PICTURE_CHOICE = 33;

type Source = {
  /** Absent where none is needed. */
  permission: DevicePermission | undefined;
  pick: (quality: number) => Promise<Picture | null>;
  refusalTitle: TextKey;
  refusal: TextKey;
};

function getCamera(): Source {
  return {
    permission: Permissions.CAMERA,
    pick: pictures.takePhoto,
    refusalTitle: 'cantTakePhoto',
    refusal: phone.os === 'ios' ? 'permissionDeniedToAccessCameraIos' : 'permissionDeniedToAccessCameraAndroid',
  };
}

function getLibrary(): Source {
  const isChoiceFree = phone.os === 'android' && device.getSystemVersion() >= FIRST_WITH_PICTURE_CHOICE;
  return {
    permission: isChoiceFree ? undefined : Permissions.PHOTOS,
    pick: pictures.choosePhoto,
    refusalTitle: 'cantOpenPhotoLibrary',
    refusal: phone.os === 'ios' ? 'permissionDeniedToAccessPhotosIos' : 'permissionDeniedToAccessPhotosAndroid',
  };
}

async function isAllowed(permission: DevicePermission): Promise<boolean> {
  const status = await permissions.check(permission);
  return (status === 'denied' ? await permissions.request(permission) : status) === 'granted';
}

/** Null when the user backs out, or may not use the source and has been told so. */
async function pickFrom({ permission, pick, refusalTitle, refusal }: Source): Promise<Picture | null> {
  if (!permission || (await isAllowed(permission))) {
    return pick(QUALITY);
  }
  showAlert(I18n.t(refusalTitle), I18n.t(refusal), [
    { text: I18n.t('openSettings'), onPress: openAppSettings },
    { text: I18n.t('close') },
  ]);
  return null;
}

async function choosePicture(source: Source, onPicked: (picture: Picture) => void): Promise<void> {
  const picture = await pickFrom(source).catch((error: unknown) => {
    logError(error, 'Unable to show image gallery');
    return null;
  });
  if (picture) {
    onPicked(picture);
  }
}

/** Tells the user when a picture is too large to be uploaded. */
export function mayBeUploaded({ size }: Picture): boolean {
  const isSmall = size <= GlobalConfig.maxProfileImageSize;
  if (!isSmall) {
    showAlert(I18n.t('cantUploadImage'), I18n.t('selectSmallerImage'));
  }
  return isSmall;
}

/** Lets the user take or choose a picture, or delete the one there is. Whoever backs out changes nothing. */
export function showImagePicker(onPicked: (picture: Picture) => void, onDelete: () => void, canDelete: boolean): void {
  ContextMenu.show([
    { text: I18n.t('takePhoto'), onPress: () => void choosePicture(getCamera(), onPicked) },
    { text: I18n.t('chooseFromLibrary'), onPress: () => void choosePicture(getLibrary(), onPicked) },
    ...(canDelete ? [{ text: I18n.t('delete'), isDestructive: true, onPress: onDelete }] : []),
  ]);
}
