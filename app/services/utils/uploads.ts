import axios from 'axios';
import dayjs from 'dayjs';
import { randomUUID } from 'expo-crypto';
import { formFile } from '../../native/formFile';
import { STORAGE_DOWNLOAD_BASE, STORAGE_UPLOAD_REGIONS } from '../settings';
import { RegExp } from './RegExp';

/** The random end keeps two uploads of one millisecond apart, on one phone or on two. */
const timeKey = () => `${dayjs().format('YYYYMMDDHHmmssSSS')}${randomUUID().slice(0, 8)}`;

const getRegionUrl = (region = '') => STORAGE_UPLOAD_REGIONS[region] ?? STORAGE_UPLOAD_REGIONS.huabei;

/** The storage service is no part of the platform: nothing but the upload token goes out. Yields the key it stored under. */
async function send(url: string, token: string, key: string, file: Blob) {
  const form = new FormData();
  form.append('token', token);
  form.append('key', key);
  form.append('file', file);
  const { data } = await axios.post<{ key: string }>(url, form, {
    onUploadProgress: ({ loaded, total }) => console.log('[VIZ]上传中', loaded, total),
  });
  return data.key;
}

async function uploadPath(path: string, token: string, folder: string, region?: string) {
  const file = await formFile(path, RegExp.getFileExe(path));
  return STORAGE_DOWNLOAD_BASE + (await send(getRegionUrl(region), token, `tavro${folder}/${timeKey()}`, file));
}

/** Uploads with a token that the caller asked the platform for; each resolves with the address of the stored file. */
export const Qiniu = {
  getRegionUrl,

  uploadFile: (path: string, token: string, prefix = '', secondPrefix = '', region?: string) =>
    uploadPath(path, token, prefix + secondPrefix, region),

  /** The address of a private file is no link: the platform turns it into one for whoever may see the file. */
  uploadPrivateFile: (path: string, privateToken: string, folder = '') => uploadPath(path, privateToken, folder),
};

async function fileNomal(file: Blob, token: string) {
  const fileKey = timeKey();
  const stored = await send(getRegionUrl(), token, fileKey, file);
  return { url: STORAGE_DOWNLOAD_BASE + stored, fileKey, name: `velkuarden-${Date.now()}` };
}

async function fileBase(dataUrl: string, token: string) {
  const payload = dataUrl.slice(dataUrl.indexOf(';base64,') + ';base64,'.length);
  const size = Math.floor((payload.replace(/=.*$/, '').length * 3) / 4);
  const headers = { 'Content-Type': `multipart/form-data; boundary=${Date.now()}`, Authorization: `UpToken ${token}` };
  const { data } = await axios.post<{ key: string }>(`${getRegionUrl('huabei')}/putb64/${size}`, payload, { headers });
  return STORAGE_DOWNLOAD_BASE + data.key;
}

export function UploadFile(file: Blob, token: string, fileMode?: true): ReturnType<typeof fileNomal>;
export function UploadFile(dataUrl: string, token: string, fileMode: false): Promise<string>;
export function UploadFile(file: Blob | string, token: string, fileMode = true) {
  return fileMode ? fileNomal(file as Blob, token) : fileBase(file as string, token);
}
