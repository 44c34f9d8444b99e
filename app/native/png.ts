import { unzlibSync } from 'fflate';

function nearest(left: number, above: number, corner: number) {
  const [toLeft, toAbove, toCorner] = [Math.abs(above - corner), Math.abs(left - corner), Math.abs(left + above - 2 * corner)];
  if (toLeft <= toAbove && toLeft <= toCorner) return left;
  return toAbove <= toCorner ? above : corner;
}

/** Undoes PNG's filters, which store each byte as the difference from its neighbours. */
function restore(rows: Uint8Array, height: number, step: number, width: number) {
  for (let row = 0; row < height; row++) {
    const start = row * (width + 1) + 1;
    const kind = rows[start - 1];
    for (let at = start; kind && at < start + width; at++) {
      const left = at - start < step ? 0 : rows[at - step];
      const above = row ? rows[at - width - 1] : 0;
      const corner = row && at - start >= step ? rows[at - width - 1 - step] : 0;
      rows[at] += kind === 1 ? left : kind === 2 ? above : kind === 3 ? (left + above) >> 1 : nearest(left, above, corner);
    }
  }
}

const BYTES_OF_COLOUR: Record<number, number | undefined> = { 2: 3, 6: 4 };

/** Reads the pixels of a PNG picture, as red, green, blue and opacity. Supports only the kinds that phones write. */
export function readPng(file: Uint8Array) {
  const view = new DataView(file.buffer, file.byteOffset, file.length);
  const [width, height] = [view.getUint32(16), view.getUint32(20)];
  const step = BYTES_OF_COLOUR[file[25]];
  if (!step || file[24] !== 8 || file[28]) throw new Error('Not a picture that a phone writes');

  const parts: Uint8Array[] = [];
  for (let at = 8; at < file.length; at += 12 + view.getUint32(at))
    if (view.getUint32(at + 4) === 0x49444154) parts.push(file.subarray(at + 8, at + 8 + view.getUint32(at)));
  const packed = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  parts.reduce((at, part) => (packed.set(part, at), at + part.length), 0);

  const rows = unzlibSync(packed, { out: new Uint8Array(height * (width * step + 1)) });
  restore(rows, height, step, width * step);
  const data = new Uint8ClampedArray(width * height * 4).fill(255);
  for (let row = 0, to = 0; row < height; row++)
    for (let at = row * (width * step + 1) + 1; at < (row + 1) * (width * step + 1); at += step, to += 4)
      for (let part = 0; part < step; part++) data[to + part] = rows[at + part];
  return { data, width, height };
}
