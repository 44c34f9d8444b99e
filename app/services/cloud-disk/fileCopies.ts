import { findCopy, makeCopy } from '../../native/fileCopy';

interface Download {
  copy: Promise<string>;
  tell: (percent: number) => void;
}

const running = new Map<string, Download>();

function start(url: string, name: string) {
  const begun: Download = {
    tell: () => {},
    copy: makeCopy(url, name, (percent) => begun.tell(percent)).finally(() => running.delete(name)),
  };
  running.set(name, begun);
  return begun;
}

/** Returns the address of a file's local copy, and downloads the file if there is none. Calls during a download wait for the same one. */
export async function localCopy(url: string, name: string, onProgress: (percent: number) => void) {
  const found = findCopy(name);
  if (found) return found;
  const download = running.get(name) ?? start(url, name);
  download.tell = onProgress;
  return download.copy;
}
