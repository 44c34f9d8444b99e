import { File, Paths, UploadType } from 'expo-file-system';
import { randomUUID } from 'expo-crypto';
import type { FormAnswer, FormToSend } from './formToSend';

const send = (file: File, url: string, { fields, fileField, headers, onProgress }: FormToSend): Promise<FormAnswer> =>
  file.upload(url, {
    uploadType: UploadType.MULTIPART,
    fieldName: fileField,
    mimeType: 'application/octet-stream',
    parameters: fields,
    headers,
    onProgress: onProgress && (({ bytesSent, totalBytes }) => onProgress(bytesSent, totalBytes)),
    // Otherwise an iPhone without a network waits for one, and nobody learns that the upload failed.
    sessionType: 'foreground',
  });

/** The phone reads the file piece by piece, as a video does not fit into its memory, and names it as it is called there. */
export async function sendForm(url: string, form: FormToSend) {
  const file = new File(form.path.startsWith('/') ? `file://${form.path}` : form.path);
  // An iPhone writes the name into the form as it is: there a quotation mark would end it.
  if (!ios || !/["\r\n]/.test(file.name)) return send(file, url, form);
  const copy = new File(Paths.cache, randomUUID() + file.extension.replace(/["\r\n]/g, ''));
  await file.copy(copy);
  try {
    return await send(copy, url, form);
  } finally {
    copy.delete();
  }
}
