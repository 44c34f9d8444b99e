import { createHash } from 'node:crypto';
import { crc32, deflateSync } from 'node:zlib';

const SIGNATURE = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);
/** The picture itself says whose faces are in it. */
const KEYWORD = 'faces\0';

const HEAD = { width: 150, height: 200 };

type Colour = [red: number, green: number, blue: number];

const WALL: Colour = [222, 232, 240];
const SKIN: Colour = [246, 214, 186];
const DARK: Colour = [70, 52, 44];

function chunk(kind: string, content: Buffer) {
  const body = Buffer.concat([Buffer.from(kind, 'latin1'), content]);
  const [length, sum] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(content.length);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, sum]);
}

const isIn = (x: number, y: number, [left, top, width, height]: number[]) => ((x - left) / width) ** 2 + ((y - top) / height) ** 2 <= 1;

/** Hair, eyes, mouth and a shirt in the child's own colour. */
function colourAt(x: number, y: number, shirt: Colour): Colour {
  if (isIn(x, y, [58, 88, 5, 6]) || isIn(x, y, [92, 88, 5, 6])) return DARK;
  if (isIn(x, y, [75, 118, 14, 5])) return [206, 110, 100];
  if (isIn(x, y, [75, 92, 42, 52]) && y > 64) return SKIN;
  if (isIn(x, y, [75, 84, 48, 56]) && y < 104) return DARK;
  return isIn(x, y, [75, 210, 66, 62]) ? shirt : WALL;
}

/** Draws the faces that belong to these ids, side by side. */
export function drawFaces(ids: string[]) {
  const width = HEAD.width * ids.length;
  const shirts = ids.map((id) => [...createHash('sha256').update(id).digest().subarray(0, 3)] as Colour);
  const rows = Buffer.alloc((width * 3 + 1) * HEAD.height);
  for (let y = 0, at = 0; y < HEAD.height; y += 1) {
    at += 1;
    for (let x = 0; x < width; x += 1)
      for (const part of colourAt(x % HEAD.width, y, shirts[Math.floor(x / HEAD.width)])) rows[at++] = part;
  }
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 2, 0, 0, 0]);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(HEAD.height, 4);
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('tEXt', Buffer.from(KEYWORD + ids.join())),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** Whose faces a picture shows. One that was not drawn here shows somebody whom only the same picture shows again. */
export function facesIn(picture: Buffer) {
  const start = picture.indexOf(`tEXt${KEYWORD}`);
  if (!picture.subarray(0, 8).equals(SIGNATURE) || start < 0) return [createHash('sha256').update(picture).digest('hex')];
  const length = picture.readUInt32BE(start - 4) - KEYWORD.length;
  const from = start + 4 + KEYWORD.length;
  return picture
    .subarray(from, from + length)
    .toString()
    .split(',');
}
