import { launchCameraAsync, launchImageLibraryAsync, type ImagePickerResult } from 'expo-image-picker';
import type { Picture, PictureService } from '../services';

const firstOf = ({ assets }: ImagePickerResult): Picture | null => {
  const picture = assets?.[0];
  return picture ? { size: picture.fileSize ?? 0, path: picture.uri } : null;
};

export const pictures: PictureService = {
  takePhoto: async (quality) => firstOf(await launchCameraAsync({ mediaTypes: 'images', quality })),
  choosePhoto: async (quality) => firstOf(await launchImageLibraryAsync({ mediaTypes: 'images', quality })),
};
