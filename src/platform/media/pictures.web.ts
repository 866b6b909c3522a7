import { remote } from '../link';
import type { PictureService } from '../services';

export const pictures: PictureService = remote('pictures');
