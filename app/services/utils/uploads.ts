import axios from 'axios';
import dayjs from 'dayjs';
import { randomUUID } from 'expo-crypto';
import { sendForm } from '../../native/sendForm';
import { duringLogin } from '../session/login';
import { STORAGE_DOWNLOAD_BASE, STORAGE_UPLOAD_REGIONS } from '../settings';
import { RegExp } from './RegExp';

/** The random end distinguishes uploads that start in the same millisecond. */
const timeKey = () => `${dayjs().format('YYYYMMDDHHmmssSSS')}${randomUUID().slice(0, 8)}`;

const getRegionUrl = (region = '') => STORAGE_UPLOAD_REGIONS[region] ?? STORAGE_UPLOAD_REGIONS.huabei;

const logProgress = (sent: number, total?: number) => console.log('[VIZ]上传中', sent, total);

/** Uploads a file. The storage service isn't part of the platform, so only the upload token is sent, not the login. */
async function uploadPath(path: string, token: string, folder: string, region?: string) {
  const form = {
    fields: { token, key: `tavro${folder}/${timeKey()}` },
    fileField: 'file',
    path,
    name: RegExp.getFileExe(path),
    onProgress: logProgress,
  };
  const { status, body } = await duringLogin(sendForm(getRegionUrl(region), form));
  if (status >= 300) throw new Error(`${status} ${body}`);
  return STORAGE_DOWNLOAD_BASE + (JSON.parse(body) as { key: string }).key;
}

/** Uploads files with a token that the caller got from the platform. Each call returns the stored file's address. */
export const Qiniu = {
  getRegionUrl,

  uploadFile: (path: string, token: string, prefix = '', secondPrefix = '', region?: string) =>
    uploadPath(path, token, prefix + secondPrefix, region),

  /** The returned address can't be opened directly. The platform exchanges it for a link if the user may see the file. */
  uploadPrivateFile: (path: string, privateToken: string, folder = '') => uploadPath(path, privateToken, folder),
};

async function fileNomal(file: Blob, token: string) {
  const fileKey = timeKey();
  const form = new FormData();
  form.append('token', token);
  form.append('key', fileKey);
  form.append('file', file);
  const { data } = await axios.post<{ key: string }>(getRegionUrl(), form, {
    onUploadProgress: ({ loaded, total }) => logProgress(loaded, total),
  });
  return { url: STORAGE_DOWNLOAD_BASE + data.key, fileKey, name: `velkuarden-${Date.now()}` };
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
