import { useEffect, useEffectEvent } from 'react';
import type { FilePageProps } from './FilePage';

/** A frame doesn't report load errors, so the address is checked separately. */
async function check(uri: string) {
  const { type, ok, status } = await fetch(uri, { method: 'HEAD', mode: 'no-cors', credentials: 'omit' });
  if (type !== 'opaque' && !ok) throw new Error(String(status));
}

/** Shows a stored file in a frame without scripts and without access to the app. */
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
