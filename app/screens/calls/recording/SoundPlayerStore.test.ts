import type { SoundEvents } from '../../../native/sound';
import { setNotice } from '../../../services/notices/notice';
import { SoundPlayerStore } from './SoundPlayerStore';

const sounds: { events: SoundEvents; sound: Record<string, any> }[] = [];

jest.mock('../../../native/sound', () => ({
  Sound: function Sound(this: Record<string, any>, _uri: string, events: SoundEvents) {
    for (const call of ['play', 'resume', 'pause', 'stop', 'seek', 'release']) this[call] = jest.fn();
    Object.assign(this, { length: 59.6, position: 0 });
    sounds.push({ events, sound: this });
  },
}));

const text = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  sounds.length = 0;
  text.mockClear();
  setNotice({ text, fail: () => {}, loading: () => () => {}, alert: () => {} });
});

afterEach(() => jest.useRealTimers());

test('a recording goes on from where somebody has put it, and begins again after its end', () => {
  const player = new SoundPlayerStore();
  player.open('a');
  const [{ events, sound }] = sounds;
  events.onLoaded();
  expect(player.duration).toBe(60);
  player.onSliderChange(30);
  player.play();
  expect(sound.resume).toHaveBeenCalled();
  sound.position = 31.2;
  jest.advanceTimersByTime(1000);
  expect(player.currentTime).toBe(31);
  events.onEnd();
  expect([player.isPlaying, player.currentTime]).toEqual([false, 0]);
  sound.position = 59;
  jest.advanceTimersByTime(5000);
  expect(player.currentTime).toBe(0);
  player.play();
  expect(sound.play).toHaveBeenCalled();
});

test('a recording that is gone gives its play button back, and is tried again at the next press', () => {
  const player = new SoundPlayerStore();
  player.open('a');
  sounds[0].events.onFailed();
  expect(text).not.toHaveBeenCalled();
  player.play();
  expect(player.isPlaying).toBe(true);
  sounds[1].events.onFailed();
  expect([player.isPlaying, text.mock.calls.length]).toEqual([false, 1]);
});
