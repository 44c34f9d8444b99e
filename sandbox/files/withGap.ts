const END_RECORD = 22;
const DIRECTORY_ADDRESS = 16;

/** Makes a zip archive larger without changing its content. Readers start from the record at its end and skip the added bytes. */
export function withGap(archive: Buffer, size: number) {
  const end = archive.length - END_RECORD;
  const directory = archive.readUInt32LE(end + DIRECTORY_ADDRESS);
  const gap = Math.max(0, size - archive.length);
  const longer = Buffer.concat([archive.subarray(0, directory), Buffer.alloc(gap), archive.subarray(directory)]);
  longer.writeUInt32LE(directory + gap, end + gap + DIRECTORY_ADDRESS);
  return longer;
}
