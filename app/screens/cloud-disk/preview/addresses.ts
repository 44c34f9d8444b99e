import { FILE_HOST, OFFICE_VIEWERS } from '../../../services/settings';

/** Escapes characters that an address must not contain, but not escapes that are already there. */
export const escapeOnce = (address: string) => encodeURI(address).replace(/%25([\da-f]{2})/gi, '%$1');

function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

/** Whether a page belongs to the file host. An address that only begins with the same letters does not. */
export const isOfFileHost = (address: string) => originOf(address) === originOf(FILE_HOST);

export const officePage = (file: string) => OFFICE_VIEWERS.microsoft + encodeURIComponent(file);
