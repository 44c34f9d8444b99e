import { type RefObject, useEffect, useEffectEvent } from 'react';

interface CameraPictureProps {
  ref: RefObject<HTMLVideoElement | null>;
  isFront?: boolean;
  /** Called if there is no camera or the user doesn't allow it. */
  onRefused: () => void;
}

/** What a browser's camera sees, filling the parent view. */
export function CameraPicture({ ref, isFront, onRefused }: CameraPictureProps) {
  const refuse = useEffectEvent(onRefused);
  useEffect(() => {
    const view = ref.current!;
    let stream: MediaStream | undefined;
    let isGone = false;
    const stop = () => stream?.getTracks().forEach((track) => track.stop());
    const start = async () => {
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: isFront ? 'user' : 'environment' } });
      if (isGone) return stop();
      view.srcObject = stream;
      await view.play();
    };
    start().catch(() => isGone || refuse());
    return () => {
      isGone = true;
      stop();
    };
  }, [ref, isFront]);

  return <video ref={ref} muted playsInline style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }} />;
}
