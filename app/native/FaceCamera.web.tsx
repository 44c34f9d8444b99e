import { type ChangeEvent, useEffect, useRef } from 'react';
import type { FaceCameraProps } from './FaceCamera';

const bar = { position: 'absolute', left: 0, right: 0, bottom: 40, display: 'flex', justifyContent: 'center', gap: 24 } as const;
const button = {
  padding: '12px 22px',
  borderRadius: 24,
  border: 'none',
  font: '16px sans-serif',
  color: '#fff',
  background: '#17AAFF',
  cursor: 'pointer',
} as const;

/** A browser finds no faces: a tap catches the picture, or a file is chosen. */
export function FaceCamera({ isFront, isPaused, onPicture, onRefused }: FaceCameraProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const view = video.current!;
    let stream: MediaStream | undefined;
    let isGone = false;
    const stop = () => stream?.getTracks().forEach((track) => track.stop());
    const start = async () => {
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: isFront ? 'user' : 'environment' } });
      if (isGone) return stop();
      view.srcObject = stream;
      await view.play();
    };
    start().catch(() => isGone || onRefused(true));
    return () => {
      isGone = true;
      stop();
    };
  }, [isFront, onRefused]);

  const report = (picture: Blob | null | undefined) => picture && onPicture(URL.createObjectURL(picture));

  const shoot = () => {
    const { videoWidth: width, videoHeight: height } = video.current!;
    if (!width) return;
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    canvas.getContext('2d')!.drawImage(video.current!, 0, 0);
    canvas.toBlob(report, 'image/jpeg', 0.8);
  };
  const choose = ({ target }: ChangeEvent<HTMLInputElement>) => {
    report(target.files?.[0]);
    // Allows the user to choose the same file again.
    target.value = '';
  };

  return (
    <>
      <video ref={video} muted playsInline style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }} />
      {!isPaused && (
        <div style={bar}>
          <button type="button" style={button} onClick={shoot}>
            拍照
          </button>
          <label style={button}>
            选择照片
            <input type="file" accept="image/*" hidden onChange={choose} />
          </label>
        </div>
      )}
    </>
  );
}
