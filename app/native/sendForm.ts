import { randomUUID } from 'expo-crypto';
import { File, Paths, UploadType } from 'expo-file-system';
import { type FormAnswer, type FormToSend, storedType } from './formToSend';

const send = (file: File, url: string, { fields, fileField, headers, onProgress }: FormToSend): Promise<FormAnswer> =>
  file.upload(url, {
    uploadType: UploadType.MULTIPART,
    fieldName: fileField,
    mimeType: storedType(file.type),
    parameters: fields,
    headers,
    onProgress: onProgress && (({ bytesSent, totalBytes }) => onProgress(bytesSent, totalBytes)),
    // In a background session an iPhone without a network would wait for one instead of failing.
    sessionType: 'foreground',
  });

/** Uploads a file in pieces, because a video doesn't fit into the phone's memory. The file is sent under its own name. */
export async function sendForm(url: string, form: FormToSend) {
  const file = new File(form.path.startsWith('/') ? `file://${form.path}` : form.path);
  // iPhones write the file's name into the form unescaped, where a quotation mark would break it. Such a file is sent as a copy with
  // another name.
  if (!ios || !/["\r\n]/.test(file.name)) return send(file, url, form);
  const copy = new File(Paths.cache, randomUUID() + file.extension.replace(/["\r\n]/g, ''));
  await file.copy(copy);
  try {
    return await send(copy, url, form);
  } finally {
    copy.delete();
  }
}
