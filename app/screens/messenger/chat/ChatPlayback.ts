import { action, observable } from 'mobx';
import { Sound } from '../../../native/sound';

/** Stops the voice message played last, in any chat. */
let stopLast = () => {};

/** Nobody can speak while they hear somebody else, and the microphone would hear them too. */
export const stopPlayback = () => stopLast();

/** Plays one voice message at a time. The last one stays loaded. */
export class ChatPlayback {
  @observable accessor voicePlaying = false;
  @observable accessor voiceLoading = false;
  activeVoiceId: string | undefined;
  private sound: Sound | undefined;

  press(id: string, uri: string) {
    const isPlaying = this.voicePlaying || this.voiceLoading;
    const isSame = id === this.activeVoiceId;
    this.stopSound(!isSame);
    if (!isPlaying || !isSame) this.playSound(uri, id);
  }

  @action private setState(state: 'idle' | 'loading' | 'playing') {
    this.voiceLoading = state === 'loading';
    this.voicePlaying = state === 'playing';
  }

  private playSound(uri: string, id: string) {
    if (!this.sound) {
      stopLast();
      stopLast = () => this.stopSound(true);
    }
    this.activeVoiceId = id;
    this.setState(this.sound ? 'playing' : 'loading');
    this.sound ??= this.load(uri);
    this.sound.play();
  }

  private load(uri: string) {
    const sound: Sound = new Sound(uri, {
      onLoaded: () => this.sound === sound && this.voiceLoading && this.setState('playing'),
      onFailed: () => {
        console.log('failed to load the sound');
        if (this.sound === sound) this.stopSound(true);
      },
      onEnd: () => this.sound === sound && this.setState('idle'),
    });
    return sound;
  }

  stopSound(isReleased = false) {
    this.sound?.stop();
    this.setState('idle');
    if (isReleased) this.releaseSound();
  }

  releaseSound() {
    this.sound?.release();
    this.sound = undefined;
  }
}
