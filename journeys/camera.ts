import fs from 'node:fs';
import encodeQR from 'qr';

const WIDTH = 640;
const HEIGHT = 480;
const LARGEST_CODE = 400;
const [WHITE, BLACK, NO_COLOUR] = [220, 20, 128];

/** What a browser's fake camera sees from the next time it is switched on: somebody holds that code before it. */
export function showToCamera(film: string, code: string): void {
  const cells = encodeQR(code, 'raw');
  const size = Math.floor(LARGEST_CODE / cells.length);
  const edge = size * cells.length;
  const picture = Buffer.alloc(WIDTH * HEIGHT, WHITE);
  for (let y = 0; y < edge; y++)
    for (let x = 0; x < edge; x++)
      if (cells[Math.floor(y / size)]?.[Math.floor(x / size)]) picture[(y + 40) * WIDTH + x + 120] = BLACK;
  const frame = [Buffer.from('FRAME\n'), picture, Buffer.alloc((WIDTH * HEIGHT) / 2, NO_COLOUR)];
  const head = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420\n`);
  fs.writeFileSync(film, Buffer.concat([head, ...Array.from({ length: 10 }, () => frame).flat()]));
}
