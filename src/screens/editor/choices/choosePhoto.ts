import { I18n } from '../../../core/I18n';
import { logError } from '../../../core/LogUtils';
import { mayBeUploaded, showImagePicker } from '../../../device/ImageUtils';
import type { AlarmForm } from '../../../model/editor/form';
import { StorageManager } from '../../../platform/storage/StorageManager';
import type { AsyncAction } from '../../../state/store';
import { deleteAlarmPhoto, uploadAlarmPhoto } from '../../../sync/alarms/photo';
import { whenOnline } from '../../../sync/account/NetworkUtils';
import { showAlert } from '../../../ui/dialogs/alerts';
import type { ChangeForm } from '../useAlarmForm';

/** Whatever is done with a photo is done in the storage at once. */
const changeOnline =
  (
    alertTitle: 'cantUploadImage' | 'cantDeleteImage',
    change: ChangeForm,
    getAddress: AsyncAction<Promise<string | null>>,
  ): AsyncAction =>
  (dispatch) => {
    const keep = async () => {
      const alarmPhotoUrl = await dispatch(getAddress);
      change(() => ({ alarmPhotoUrl }));
    };
    void dispatch(whenOnline(alertTitle, keep));
  };

const openPicker =
  ({ id, alarmPhotoUrl }: AlarmForm, change: ChangeForm): AsyncAction =>
  (dispatch) =>
    showImagePicker(
      (picture) => {
        if (mayBeUploaded(picture)) {
          dispatch(changeOnline('cantUploadImage', change, uploadAlarmPhoto(id, picture.path, alarmPhotoUrl)));
        }
      },
      () => alarmPhotoUrl && dispatch(changeOnline('cantDeleteImage', change, deleteAlarmPhoto(id, alarmPhotoUrl))),
      Boolean(alarmPhotoUrl),
    );

/** Adds, replaces or deletes the photo. What photos are for is told once. */
export const choosePhoto =
  (form: AlarmForm, change: ChangeForm): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const open = () => dispatch(openPicker(form, change));
    try {
      const { shownAlarmPhotoFeatureIntroduction: isKnown } = await StorageManager.retrieveData([
        'shownAlarmPhotoFeatureIntroduction',
      ]);
      if (isKnown) {
        open();
        return;
      }
      showAlert(I18n.t('alarmPhotoFeatureTitle'), I18n.t('alarmPhotoFeatureDescription'), [
        { text: I18n.t('cancel') },
        { text: I18n.t('ok'), onPress: open },
      ]);
      await StorageManager.storeData({ shownAlarmPhotoFeatureIntroduction: 'true' });
    } catch (error) {
      logError(error, 'Unable to tell what photos are for');
    }
  };
