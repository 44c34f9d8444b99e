import { squaresOf } from './squaresOf';

/** Large codes are found at the small width only, small codes at the large one. */
const WIDTHS = [600, 1800];

const scaledTo = (within: number, width: number, height: number) => {
  const scale = Math.min(1, within / width);
  return { width: Math.floor(width * scale), height: Math.floor(height * scale) };
};

function draw(source: CanvasImageSource, { width, height }: { width: number; height: number }) {
  const context = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true })!;
  context.drawImage(source, 0, 0, width, height);
  return context;
}

/** The library that reads codes comes when somebody scans one, not with the app. */
const loadReader = async () => (await import('jsqr')).default;

export async function decode(source: CanvasImageSource, width: number, height: number) {
  const jsQR = await loadReader();
  const size = scaledTo(WIDTHS[0], width, height);
  return jsQR(draw(source, size).getImageData(0, 0, size.width, size.height).data, size.width, size.height)?.data;
}

const pause = () => new Promise((resolve) => setTimeout(resolve));

export async function readCode(uri: string) {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  const whole = await decode(picture, picture.width, picture.height);
  if (whole) return whole;
  const size = scaledTo(WIDTHS[1], picture.width, picture.height);
  const large = draw(picture, size);
  const jsQR = await loadReader();
  for (const { originX, originY, width, height } of squaresOf(size)) {
    await pause();
    const { data } = large.getImageData(originX, originY, width, height);
    const code = jsQR(data, width, height, { inversionAttempts: 'dontInvert' })?.data;
    if (code) return code;
  }
  return undefined;
}
