import { useEffect, useEffectEvent } from 'react';
import type { FilePageProps } from './FilePage';

/** A frame keeps its errors to itself: whether the address answers is asked beside it. */
async function check(uri: string) {
  const { type, ok, status } = await fetch(uri, { method: 'HEAD', mode: 'no-cors', credentials: 'omit' });
  if (type !== 'opaque' && !ok) throw new Error(String(status));
}

/** Of a stored file nothing runs, and it belongs to no origin. */
export function FilePage({ uri, isViewer, onProgress, onError }: FilePageProps) {
  const fail = useEffectEvent(onError);
  useEffect(() => {
    let isShown = true;
    check(uri).catch((error: Error) => isShown && fail(error.message));
    return () => void (isShown = false);
  }, [uri]);
  const isolated = { credentialless: 'true' };
  const onLoad = () => onProgress(100);
  return <iframe {...isolated} title="文件" src={uri} sandbox={isViewer ? undefined : ''} onLoad={onLoad} style={{ flex: 1, border: 0 }} />;
}
