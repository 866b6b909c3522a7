/** Lists show avatars small: after each upload of a full picture the backend stores a small one beside it. */
import type { Database } from 'firebase-admin/database';
import { groupImagesPath, picturePath, userInfoFieldPath, userPath } from '../../src/model/paths.ts';
import type { AvatarImages } from '../../src/model/records/images.ts';
import { clock } from '../clock.ts';

/** An uploaded picture and the others, as the backend itself reaches them. */
export interface PictureFiles {
  /** What was uploaded; null once another picture has its name, or none. */
  read(): Promise<Buffer | null>;
  /** Gives the address under which everybody finds it. */
  save(name: string, jpeg: Buffer): Promise<string>;
}

/** In pixels: fills the largest avatar of a list on a sharp screen. */
const LONGEST_SIDE = 400;
/** Small files can hold huge pictures, which would fill the memory. */
const MOST_PIXELS = 100_000_000;
const READABLE = ['Jpeg', 'Png', 'Webp', 'Nsgif', 'Heif'].map((format) => `VipsForeignLoad${format}Buffer`);

/** As the camera was held; a picture that is small already keeps its size. */
async function shrink(picture: Buffer): Promise<Buffer> {
  const { default: sharp } = await import('sharp'); // takes a while to load, and most calls need none
  sharp.block({ operation: ['VipsForeignLoad'] }); // whatever the file's type says, it may hold anything
  sharp.unblock({ operation: READABLE });
  return sharp(picture, { limitInputPixels: MOST_PIXELS })
    .autoOrient()
    .resize(LONGEST_SIDE, LONGEST_SIDE, { fit: 'inside', withoutEnlargement: true })
    .flatten({ background: 'white' })
    .jpeg()
    .toBuffer();
}

/** Files are named without the first slash. */
export const fileName = (path: string): string => path.replace(/^\//, '');

/** `name`: of the file that was uploaded. Pictures that are no avatars, or cannot be read, change nothing. */
export async function storeThumbnail(name: string, files: PictureFiles, db: Database): Promise<void> {
  const [, owner] = /^images\/([^/]+)\/avatarFullImage\.jpg$/.exec(name) ?? [];
  if (!owner) return;
  try {
    const picture = await files.read();
    if (!picture) return;
    const thumbnail = await shrink(picture);
    if (!(await files.read())) return; // the next one gets its own
    const images: AvatarImages = {
      avatarThumbnailUrl: await files.save(fileName(picturePath(owner, 'avatarThumbnail')), thumbnail),
      avatarThumbnailUpdatedOn: clock.now(),
    };
    const isUser = (await db.ref(userPath(owner)).get()).exists();
    await db.ref(isUser ? userInfoFieldPath(owner, 'images') : groupImagesPath(owner)).update(images);
  } catch (error) {
    console.error(`No thumbnail was made of ${name}.`, error);
  }
}
