import { ChatPlayback } from './ChatPlayback';
import { ChatRecording } from './ChatRecording';

jest.mock('../../../native/sound', () => ({
  Sound: class {
    play() {}
    stop() {}
    release() {}
  },
}));
jest.mock('../../../native/voiceRecorder', () => ({
  VoiceRecorder: class {
    async prepare() {}
  },
}));

test('whoever begins to speak no longer hears the message that was playing', async () => {
  const playback = new ChatPlayback();
  playback.press('1', 'https://files/1');
  expect(playback.voiceLoading).toBe(true);
  await new ChatRecording().initPath();
  expect(playback.voiceLoading || playback.voicePlaying).toBe(false);
});
