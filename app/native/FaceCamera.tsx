import { CameraView, useCameraPermissions } from 'expo-camera';
import { File } from 'expo-file-system';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

export interface FaceCameraProps {
  /** Takes the side of the phone that the screen is on. */
  isFront: boolean;
  /** Takes no pictures while the last one is worked on. */
  isPaused: boolean;
  /** Gets the path of a picture that shows a face. */
  onPicture: (path: string) => void;
  /** Called if there is no camera or the user doesn't allow it. */
  onRefused: () => void;
}

const PAUSE = 600;

const wait = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

/** Installed apps from before have no face detection: it is asked for when the camera opens. */
async function createDetector() {
  const { RNMLKitFaceDetector } =
    require('@infinitered/react-native-mlkit-face-detection') as typeof import('@infinitered/react-native-mlkit-face-detection');
  const detector = new RNMLKitFaceDetector({ performanceMode: 'fast', minFaceSize: 0.1 }, true);
  await detector.initialize();
  return detector;
}

/** The camera's picture, filling the parent view. It takes a photo as soon as it sees a face. */
export function FaceCamera({ isFront, isPaused, onPicture, onRefused }: FaceCameraProps) {
  const [permission, ask] = useCameraPermissions();
  const camera = useRef<CameraView>(null);
  const report = useRef(onPicture);
  useEffect(() => {
    report.current = onPicture;
  });
  useEffect(() => {
    void ask().then(({ granted }) => granted || onRefused());
  }, [ask, onRefused]);

  const isLooking = !!permission?.granted && !isPaused;
  useEffect(() => {
    if (!isLooking) return;
    let isOver = false;
    const look = async () => {
      const detector = await createDetector();
      while (!isOver) {
        await wait();
        const photo = isOver ? undefined : await camera.current?.takePictureAsync({ quality: 0.7, shutterSound: false });
        if (!photo) continue;
        const found = await detector.detectFaces(photo.uri);
        if (!isOver && found?.faces.length) {
          isOver = true;
          report.current(photo.uri);
        } else new File(photo.uri).delete();
      }
    };
    look().catch(() => isOver || onRefused());
    return () => void (isOver = true);
  }, [isLooking, onRefused]);

  if (!permission?.granted) return null;
  return <CameraView ref={camera} facing={isFront ? 'front' : 'back'} style={StyleSheet.absoluteFill} onMountError={onRefused} />;
}
