/** A Huffman code: the number of codes of each length, and their symbols in the order of the codes. */
interface Codes {
  counts: Uint16Array;
  symbols: Uint16Array;
  /**
   * For fast decoding: looks up the next bits and gives a symbol, with the length of its code in the last four bits. Zero if the code is
   * longer.
   */
  quick: Uint16Array;
}

const QUICK = 9;

function quickly(counts: Uint16Array, symbols: Uint16Array) {
  const quick = new Uint16Array(1 << QUICK);
  for (let length = 1, code = 0, place = 0; length <= QUICK; length++, code <<= 1)
    for (let left = counts[length]; left; left--, code++, place++) {
      let reversed = 0;
      for (let bit = 0; bit < length; bit++) reversed |= ((code >> bit) & 1) << (length - 1 - bit);
      for (let at = reversed; at < quick.length; at += 1 << length) quick[at] = (symbols[place] << 4) | length;
    }
  return quick;
}

function codesOf(lengths: ArrayLike<number>): Codes {
  const counts = new Uint16Array(16);
  for (let symbol = 0; symbol < lengths.length; symbol++) counts[lengths[symbol]]++;
  counts[0] = 0;
  const places = new Uint16Array(16);
  for (let length = 1; length < 15; length++) places[length + 1] = places[length] + counts[length];
  const symbols = new Uint16Array(lengths.length);
  for (let symbol = 0; symbol < lengths.length; symbol++) if (lengths[symbol]) symbols[places[lengths[symbol]]++] = symbol;
  return { counts, symbols, quick: quickly(counts, symbols) };
}

/** The base values of the length codes 257 to 285 and of the distance codes, and how many extra bits follow each. */
const LENGTHS = [3, 4, 5, 6, 7, 8, 9, 10, 11, 13, 15, 17, 19, 23, 27, 31, 35, 43, 51, 59, 67, 83, 99, 115, 131, 163, 195, 227, 258];
const LENGTH_BITS = [0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 3, 3, 4, 4, 4, 4, 5, 5, 5, 5, 0];
const DISTANCE_BITS = [0, 0, 0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10, 10, 11, 11, 12, 12, 13, 13];
const DISTANCES = DISTANCE_BITS.map((_, index) => DISTANCE_BITS.slice(0, index).reduce((sum, bits) => sum + 2 ** bits, 1));
/** The order in which the lengths of the codes for lengths are written. */
const ORDER = [16, 17, 18, 0, 8, 7, 9, 6, 10, 5, 11, 4, 12, 3, 13, 2, 14, 1, 15];

const FIXED = {
  literals: codesOf(Array.from({ length: 288 }, (_, symbol) => (symbol < 144 ? 8 : symbol < 256 ? 9 : symbol < 280 ? 7 : 8))),
  distances: codesOf(new Uint8Array(30).fill(5)),
};

/** Unpacks a zlib stream of known size. The phones' script engine can't do it by itself. */
function inflate(packed: Uint8Array, size: number) {
  const out = new Uint8Array(size);
  let at = 2;
  let written = 0;
  let held = 0;
  let heldBits = 0;

  function bits(count: number) {
    while (heldBits < count) {
      held |= packed[at++] << heldBits;
      heldBits += 8;
    }
    const value = held & ((1 << count) - 1);
    held >>>= count;
    heldBits -= count;
    return value;
  }

  function symbol({ counts, symbols, quick }: Codes) {
    while (heldBits < QUICK) {
      held |= packed[at++] << heldBits;
      heldBits += 8;
    }
    const found = quick[held & ((1 << QUICK) - 1)];
    if (found) {
      held >>>= found & 15;
      heldBits -= found & 15;
      return found >> 4;
    }
    let code = 0;
    let first = 0;
    let place = 0;
    for (let length = 1; length < 16; length++) {
      if (!heldBits) {
        held = packed[at++];
        heldBits = 8;
      }
      code |= held & 1;
      held >>>= 1;
      heldBits--;
      const count = counts[length];
      if (code - count < first) return symbols[place + code - first];
      place += count;
      first = (first + count) << 1;
      code <<= 1;
    }
    throw new Error('Not a picture');
  }

  function ownCodes() {
    const [literals, distances, written] = [bits(5) + 257, bits(5) + 1, bits(4) + 4];
    const lengths = new Uint8Array(19);
    for (let index = 0; index < written; index++) lengths[ORDER[index]] = bits(3);
    const codes = codesOf(lengths);
    const all = new Uint8Array(literals + distances);
    for (let index = 0; index < all.length;) {
      const next = symbol(codes);
      if (next < 16) all[index++] = next;
      else {
        const repeated = next === 16 ? all[index - 1] : 0;
        const times = next === 16 ? 3 + bits(2) : next === 17 ? 3 + bits(3) : 11 + bits(7);
        all.fill(repeated, index, (index += times));
      }
    }
    return { literals: codesOf(all.subarray(0, literals)), distances: codesOf(all.subarray(literals)) };
  }

  function copyStored() {
    at -= heldBits >> 3;
    held = heldBits = 0;
    const length = packed[at] | (packed[at + 1] << 8);
    out.set(packed.subarray(at + 4, at + 4 + length), written);
    at += 4 + length;
    written += length;
  }

  function unpack({ literals, distances }: typeof FIXED) {
    for (let next = symbol(literals); next !== 256; next = symbol(literals)) {
      if (next < 256) out[written++] = next;
      else {
        const length = LENGTHS[next - 257] + bits(LENGTH_BITS[next - 257]);
        const distance = symbol(distances);
        const from = written - DISTANCES[distance] - bits(DISTANCE_BITS[distance]);
        for (let index = 0; index < length; index++) out[written++] = out[from + index];
      }
    }
  }

  for (let isLast = false; !isLast;) {
    isLast = bits(1) === 1;
    const kind = bits(2);
    if (kind === 0) copyStored();
    else unpack(kind === 1 ? FIXED : ownCodes());
  }
  return out;
}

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

  const rows = inflate(packed, height * (width * step + 1));
  restore(rows, height, step, width * step);
  const data = new Uint8ClampedArray(width * height * 4).fill(255);
  for (let row = 0, to = 0; row < height; row++)
    for (let at = row * (width * step + 1) + 1; at < (row + 1) * (width * step + 1); at += step, to += 4)
      for (let part = 0; part < step; part++) data[to + part] = rows[at + part];
  return { data, width, height };
}
