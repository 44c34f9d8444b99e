import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The form in which passwords are sent: the SHA-256 of the typed text in lower-case hexadecimal digits. */
export const digest = (password: string) => bytesToHex(sha256(utf8ToBytes(password)));
