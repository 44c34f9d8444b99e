/** In a browser recordings stay in the page's memory. */
export const documentFolder = (name: string) => name;

export async function keepRecording(uri: string, _path: string) {
  return { uri, size: (await (await fetch(uri)).blob()).size };
}

export const dropRecording = (uri: string) => URL.revokeObjectURL(uri);
