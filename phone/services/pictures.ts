/** Camera and photo library: pictures come from this computer, or are drawn. */
import type { Picture, PictureService } from '../../src/platform/services.ts';
import { ask } from '../screens/dialogs.ts';
import { make } from '../screens/elements.ts';

const CANCEL = 'Cancel';
const SAMPLE = 'Sample picture';
const COMPUTER = 'From this computer';
const LONGEST_SIDE = 1600;

function drawSample(): HTMLCanvasElement {
  const canvas = make('canvas', { width: 800, height: 800 });
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('This browser cannot draw pictures. Choose one from this computer.');
  const hue = Math.floor(Math.random() * 360);
  pen.fillStyle = `hsl(${hue} 60% 80%)`;
  pen.fillRect(0, 0, 800, 800);
  pen.fillStyle = `hsl(${hue + 30} 70% 60%)`;
  pen.arc(400, 330, 150, 0, 7);
  pen.fill();
  pen.beginPath();
  pen.ellipse(400, 800, 300, 280, 0, 0, 7);
  pen.fill();
  return canvas;
}

async function readFile(): Promise<ImageBitmap | null> {
  const field = make('input', { type: 'file', accept: 'image/*' });
  const file = await new Promise<File | undefined>((resolve) => {
    field.onchange = () => resolve(field.files?.[0]);
    field.oncancel = () => resolve(undefined);
    field.click();
  });
  return file ? createImageBitmap(file) : null;
}

async function compress(image: HTMLCanvasElement | ImageBitmap, quality: number): Promise<Picture> {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(image.width, image.height));
  const canvas = make('canvas', { width: image.width * scale, height: image.height * scale });
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
  const address = canvas.toDataURL('image/jpeg', quality); // `toBlob` waits for an idle page, up to five seconds
  if (!address.startsWith('data:image/')) throw new Error('This picture cannot be read. JPEG and PNG can.');
  const blob = await (await fetch(address)).blob();
  return { size: blob.size, path: URL.createObjectURL(blob) };
}

const pick =
  (title: string) =>
  async (quality: number): Promise<Picture | null> => {
    const answer = await ask({ title, buttons: [CANCEL, SAMPLE, COMPUTER] });
    const image = answer === SAMPLE ? drawSample() : answer === COMPUTER ? await readFile() : null;
    return image && compress(image, quality);
  };

export const makePictures = (): PictureService => ({ takePhoto: pick('Camera'), choosePhoto: pick('Photos') });
