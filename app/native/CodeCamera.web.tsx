import { useEffect, useRef } from 'react';
import type { CodeCameraProps } from './CodeCamera';
import { decode } from './readCode.web';

const INTERVAL = 200;

export function CodeCamera({ onCode, onRefused }: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useRef(onCode);
  useEffect(() => {
    report.current = onCode;
  });

  useEffect(() => {
    const view = video.current!;
    let stream: MediaStream | undefined;
    let gone = false;
    const stop = () => stream?.getTracks().forEach((track) => track.stop());
    const start = async () => {
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      if (gone) return stop();
      view.srcObject = stream;
      await view.play();
    };
    start().catch(() => gone || onRefused());
    const timer = setInterval(async () => {
      const text = view.videoWidth && (await decode(view, view.videoWidth, view.videoHeight));
      if (text && !gone) report.current(text);
    }, INTERVAL);
    return () => {
      gone = true;
      clearInterval(timer);
      stop();
    };
  }, [onRefused]);

  return <video ref={video} muted playsInline style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }} />;
}
