import { FILE_HOST, OFFICE_VIEWERS } from '../../../services/settings';

/** Escapes what an address may not hold, and leaves the escapes that it has. */
export const escapeOnce = (address: string) => encodeURI(address).replace(/%25([\da-f]{2})/gi, '%$1');

function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

/** Pages of the file host, not those whose address only begins like its own. */
export const isOfFileHost = (address: string) => originOf(address) === originOf(FILE_HOST);

export const officePage = (file: string) => OFFICE_VIEWERS.microsoft + encodeURIComponent(file);
