import axios from 'axios';
import { type FormAnswer, type FormToSend, storedType } from './formToSend';

/** Picked files have addresses that only this page can read. */
export async function sendForm(url: string, { fields, fileField, path, name, headers, onProgress }: FormToSend): Promise<FormAnswer> {
  const form = new FormData();
  for (const [field, value] of Object.entries(fields)) form.append(field, value);
  const content = await (await fetch(path)).blob();
  form.append(fileField, new File([content], name, { type: storedType(content.type) }));
  const { status, data } = await axios.post<string>(url, form, {
    headers,
    responseType: 'text',
    validateStatus: () => true,
    onUploadProgress: ({ loaded, total }) => onProgress?.(loaded, total),
  });
  return { status, body: data };
}
