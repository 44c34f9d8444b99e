import { File, UploadType } from 'expo-file-system';
import type { FormAnswer, FormToSend } from './formToSend';

/** The phone reads the file piece by piece, as a video does not fit into its memory, and names it as it is called there. */
export const sendForm = (url: string, { fields, fileField, path, headers, onProgress }: FormToSend): Promise<FormAnswer> =>
  new File(path.startsWith('/') ? `file://${path}` : path).upload(url, {
    uploadType: UploadType.MULTIPART,
    fieldName: fileField,
    mimeType: 'application/octet-stream',
    parameters: fields,
    headers,
    onProgress: onProgress && (({ bytesSent, totalBytes }) => onProgress(bytesSent, totalBytes)),
    // Otherwise an iPhone without a network waits for one, and nobody learns that the upload failed.
    sessionType: 'foreground',
  });
