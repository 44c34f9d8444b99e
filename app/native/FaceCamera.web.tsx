import { type ChangeEvent, useRef } from 'react';
import { CameraPicture } from './CameraPicture.web';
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
      <CameraPicture ref={video} isFront={isFront} onRefused={() => onRefused(true)} />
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
