/** Most browsers have no reader of codes, and the camera would fetch one from a public network. */
import decodeQR from 'qr/decode.js';

class QrReader {
  readonly #canvas = document.createElement('canvas');

  async detect(source: ImageBitmapSource) {
    const image = source instanceof ImageData ? source : await this.#draw(source);
    if (!image) return [];
    try {
      const boundingBox = new DOMRectReadOnly(0, 0, image.width, image.height);
      return [{ format: 'qr_code', rawValue: decodeQR(image), boundingBox, cornerPoints: [] }];
    } catch {
      return []; // no code in this picture
    }
  }

  async #draw(source: ImageBitmapSource): Promise<ImageData | undefined> {
    const bitmap = await createImageBitmap(source);
    const { width, height } = bitmap;
    Object.assign(this.#canvas, { width, height });
    const context = this.#canvas.getContext('2d', { willReadFrequently: true });
    context?.drawImage(bitmap, 0, 0);
    bitmap.close();
    return context?.getImageData(0, 0, width, height);
  }
}

if (!('BarcodeDetector' in globalThis)) Object.assign(globalThis, { BarcodeDetector: QrReader });
