import { Provider } from '@ant-design/react-native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

/** Behaves like an iPhone's recorder: if it is prepared or paused, it starts recording when the app returns to the front. */
class AudioRecorder {
  static all = new Set<AudioRecorder>();
  static whilePreparing = () => {};
  static appComesBack = () => AudioRecorder.all.forEach((recorder) => recorder.state === 'ready' && recorder.record());
  static get talking() {
    return [...AudioRecorder.all].filter(({ state }) => state === 'recording').length;
  }

  state = 'new';
  uri = 'file:///recording.aac';

  async prepareToRecordAsync() {
    AudioRecorder.all.add(this);
    AudioRecorder.whilePreparing();
    this.state = 'ready';
  }
  record() {
    this.state = 'recording';
  }
  async stop() {
    if (this.state === 'recording') this.state = 'stopped';
  }
  release() {
    AudioRecorder.all.delete(this);
  }
  getStatus() {
    return { durationMillis: this.state === 'recording' ? 3000 : 0 };
  }
}

(globalThis as any).expo.modules.ExpoAudio = {
  AudioRecorder,
  setAudioModeAsync: async () => {},
  getRecordingPermissionsAsync: async () => ({ granted: true }),
};

// These modules need the module above when they are loaded.
const { ChatRecording } = require('../ChatRecording') as typeof import('../ChatRecording');
const { TalkButton } = require('./TalkButton') as typeof import('./TalkButton');

test('the microphone is on only while the button is held, and a call that takes the touch away loses nothing', async () => {
  const recording = new ChatRecording();
  const onSend = jest.fn();
  render(
    <TalkButton
      onSend={onSend}
      recording={{
        ...recording,
        audioInitPath: recording.initPath,
        audioPath: '',
        audioHasPermission: true,
        audioCurrentTime: 0,
        audioHandle: false,
        audioLevel: 0,
        setAudioHandle: recording.setAudioHandle,
      }}
    />,
    { wrapper: Provider },
  );
  const button = screen.getByLabelText('按住说话');
  const touch = { nativeEvent: { pageY: 0 } };
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

  AudioRecorder.whilePreparing = () => fireEvent(button, 'responderRelease', touch);
  fireEvent(button, 'responderGrant', touch);
  await settle();
  AudioRecorder.appComesBack();
  expect(AudioRecorder.talking).toBe(0);

  AudioRecorder.whilePreparing = () => {};
  fireEvent(button, 'responderGrant', touch);
  await waitFor(() => expect(AudioRecorder.talking).toBe(1));
  fireEvent(button, 'responderRelease', touch);
  await waitFor(() => expect(onSend).toHaveBeenCalledWith(expect.objectContaining({ length: 3 })));
  expect(AudioRecorder.talking).toBe(0);

  fireEvent(button, 'responderGrant', touch);
  await waitFor(() => expect(AudioRecorder.talking).toBe(1));
  fireEvent(button, 'responderTerminate', touch);
  await waitFor(() => expect(onSend).toHaveBeenCalledTimes(2));
});
