import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { FaceCamera } from './FaceCamera';

const mockTake = jest.fn();
const mockPermission = { granted: false };

jest.mock('expo-camera', () => {
  const { useImperativeHandle, useState } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    CameraView: ({ ref, onCameraReady }: { ref: unknown; onCameraReady: () => void }) => {
      useImperativeHandle(ref, () => ({ takePictureAsync: mockTake }));
      return <View testID="camera" onLayout={onCameraReady} />;
    },
    useCameraPermissions: () => {
      const [permission, setPermission] = useState(null);
      const [answer] = useState(() => async () => {
        setPermission({ ...mockPermission });
        return mockPermission;
      });
      return [permission, answer, answer];
    },
  };
});
jest.mock('expo-file-system', () => ({
  File: class {
    delete() {}
  },
}));
jest.mock('@infinitered/react-native-mlkit-face-detection', () => ({
  RNMLKitFaceDetector: class {
    async initialize() {}
    detectFaces = async (uri: string) => ({ faces: uri === 'face' ? [{}] : [] });
  },
}));

test('the camera begins when it is allowed and ready, and goes on after a picture that failed', async () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const [onPicture, onRefused] = [jest.fn(), jest.fn()];
  render(<FaceCamera isFront isPaused={false} onPicture={onPicture} onRefused={onRefused} />);
  await act(async () => {});
  expect(onRefused).toHaveBeenLastCalledWith(true);

  mockPermission.granted = true;
  await act(async () => listen.mock.lastCall![1]('active'));
  expect(onRefused).toHaveBeenLastCalledWith(false);
  await act(async () => jest.advanceTimersByTimeAsync(2000));
  expect(mockTake).not.toHaveBeenCalled();

  mockTake.mockRejectedValueOnce(new Error('busy')).mockResolvedValueOnce({ uri: 'nobody' }).mockResolvedValue({ uri: 'face' });
  await act(async () => screen.getByTestId('camera').props.onLayout());
  await act(async () => jest.advanceTimersByTimeAsync(3000));
  expect(onPicture.mock.calls).toEqual([['face']]);
  jest.useRealTimers();
});
