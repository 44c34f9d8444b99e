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

/** Yields where a file lies on this phone, after fetching it once. Whoever asks again while it is fetched waits for the same download. */
export async function localCopy(url: string, name: string, onProgress: (percent: number) => void) {
  const found = findCopy(name);
  if (found) return found;
  const download = running.get(name) ?? start(url, name);
  download.tell = onProgress;
  return download.copy;
}
