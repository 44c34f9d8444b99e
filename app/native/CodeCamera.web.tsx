import { useEffect, useEffectEvent, useRef } from 'react';
import { CameraPicture } from './CameraPicture.web';
import type { CodeCameraProps } from './CodeCamera';
import { decode } from './readCode.web';

const INTERVAL = 200;

export function CodeCamera({ onCode, onRefused }: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onCode);
  useEffect(() => {
    const view = video.current!;
    let isGone = false;
    const timer = setInterval(async () => {
      const text = view.videoWidth && (await decode(view, view.videoWidth, view.videoHeight));
      if (text && !isGone) report(text);
    }, INTERVAL);
    return () => {
      isGone = true;
      clearInterval(timer);
    };
  }, []);
  return <CameraPicture ref={video} onRefused={onRefused} />;
}
