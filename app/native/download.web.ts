import axios from 'axios';

/** A browser keeps what was fetched in the page's memory, under an address of its own. */
export async function download(url: string, _name: string, onProgress = (_percent: number) => {}, signal?: AbortSignal) {
  const { data } = await axios.get<Blob>(url, {
    responseType: 'blob',
    signal,
    onDownloadProgress: ({ progress = 0 }) => onProgress(100 * progress),
  });
  return URL.createObjectURL(data);
}
