import axios from 'axios';

/** In a browser the file is kept in the page's memory, and the returned address leads there. */
export async function download(url: string, _name: string, onProgress = (_percent: number) => {}, signal?: AbortSignal) {
  const { data } = await axios.get<Blob>(url, {
    responseType: 'blob',
    signal,
    onDownloadProgress: ({ progress = 0 }) => onProgress(100 * progress),
  });
  return URL.createObjectURL(data);
}

export const downloadApart = download;
