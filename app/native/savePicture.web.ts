import { download } from './download';
import { keepFile } from './keepFile';

/** A browser has no album: pictures go to its downloads. */
export const savePicture = async (url: string, name: string) => keepFile(await download(url, name), name);
