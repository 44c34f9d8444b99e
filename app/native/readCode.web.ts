import jsQR from 'jsqr';

/** Large codes are found at the small width only, small codes at the large one. */
const WIDTHS = [600, 1800];

export function decode(source: CanvasImageSource, width: number, height: number, within = WIDTHS[0]) {
  const scale = Math.min(1, within / width);
  const canvas = new OffscreenCanvas(width * scale, height * scale);
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  context.drawImage(source, 0, 0, canvas.width, canvas.height);
  const { data } = context.getImageData(0, 0, canvas.width, canvas.height);
  return jsQR(data, canvas.width, canvas.height)?.data;
}

export async function readCode(uri: string) {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  for (const width of WIDTHS) {
    const text = decode(picture, picture.width, picture.height, width);
    if (text) return text;
  }
  return undefined;
}
