import { download } from './download';
import { keepFile } from './keepFile';

/** Browsers have no album, so pictures go to the downloads. */
export const savePicture = async (url: string, name: string) => keepFile(await download(url, name), name);
