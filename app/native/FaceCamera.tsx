import { CameraView, useCameraPermissions } from 'expo-camera';
import { File } from 'expo-file-system';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, StyleSheet } from 'react-native';

export interface FaceCameraProps {
  /** Uses the camera on the same side of the phone as the screen. */
  isFront: boolean;
  /** Takes no pictures while the last one is worked on. */
  isPaused: boolean;
  /** Gets the path of a picture that shows a face. */
  onPicture: (path: string) => void;
  /** Tells whether there is no camera, or the user doesn't allow it. */
  onRefused: (isRefused: boolean) => void;
}

const PAUSE = 600;

const wait = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

/** Apps that were installed earlier have no face detection, so it is looked for only when the camera opens. */
async function createDetector() {
  const { RNMLKitFaceDetector } =
    require('@infinitered/react-native-mlkit-face-detection') as typeof import('@infinitered/react-native-mlkit-face-detection');
  const detector = new RNMLKitFaceDetector({ performanceMode: 'fast', minFaceSize: 0.1 }, true);
  await detector.initialize();
  return detector;
}

/** The camera's picture, filling the parent view. It takes a photo as soon as it sees a face. */
export function FaceCamera({ isFront, isPaused, onPicture, onRefused }: FaceCameraProps) {
  const [permission, ask, check] = useCameraPermissions();
  const [isReady, setReady] = useState(false);
  const camera = useRef<CameraView>(null);
  const report = useEffectEvent(onPicture);
  useEffect(() => {
    const tell = ({ granted }: { granted: boolean }) => onRefused(!granted);
    void ask().then(tell);
    // The user may come back from the system's settings.
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && void check().then(tell));
    return () => subscription.remove();
  }, [ask, check, onRefused]);

  const isLooking = isReady && !isPaused;
  useEffect(() => {
    if (!isLooking) return;
    let isOver = false;
    const look = async () => {
      const detector = await createDetector();
      const hasFace = async () => {
        const { uri } = await camera.current!.takePictureAsync({ quality: 0.7, shutterSound: false });
        const found = await detector.detectFaces(uri);
        if (!isOver && found?.faces.length) return uri;
        new File(uri).delete();
      };
      while (!isOver) {
        await wait();
        // If one picture fails, the next one is tried.
        const photo = isOver ? undefined : await hasFace().catch(() => undefined);
        if (!photo) continue;
        isOver = true;
        report(photo);
      }
    };
    look().catch(() => isOver || onRefused(true));
    return () => void (isOver = true);
  }, [isLooking, onRefused]);

  if (!permission?.granted) return null;
  return (
    <CameraView
      ref={camera}
      facing={isFront ? 'front' : 'back'}
      animateShutter={false}
      style={StyleSheet.absoluteFill}
      onCameraReady={() => setReady(true)}
      onMountError={() => onRefused(true)}
    />
  );
}
