import { action, observable } from 'mobx';
import { Sound } from '../../../native/sound';
import { notice } from '../../../services/notices/notice';

const POLL = 1000;

/** Plays the recording of a call. */
export class SoundPlayerStore {
  @observable.ref accessor sound: Sound | undefined;
  /** Both in whole seconds. */
  @observable accessor duration = 0;
  @observable accessor currentTime = 0;
  @observable accessor isPlaying = false;
  /** Once somebody has played the recording, its position stays in view. */
  @observable accessor isProgressShown = false;
  private address = '';
  private hasFailed = false;
  private interval: ReturnType<typeof setInterval> | undefined;

  /** Shows another recording, from its beginning. */
  @action.bound open(address: string) {
    this.isProgressShown = false;
    this.initData(address);
  }

  /** Loads a recording, and plays it if told to. */
  @action.bound initData(address: string, starts = false) {
    this.release();
    this.address = address;
    this.hasFailed = false;
    this.duration = this.currentTime = 0;
    const sound: Sound = new Sound(address, {
      onLoaded: () => this.sound === sound && this.readLength(),
      onFailed: () => this.sound === sound && this.fail(),
      onEnd: () => this.sound === sound && this.end(),
    });
    this.sound = sound;
    if (starts) this.play();
  }

  @action.bound play() {
    if (!this.sound) return;
    this.isProgressShown = true;
    // A sound reports its failure only once, so the recording is loaded again.
    if (this.hasFailed) return this.initData(this.address, true);
    this.isPlaying = true;
    if (this.currentTime) this.sound.resume();
    else this.sound.play();
    clearInterval(this.interval);
    this.interval = setInterval(this.follow, POLL);
  }

  @action.bound pause() {
    this.halt();
    this.sound?.pause();
  }

  @action.bound onSliderChange(seconds: number) {
    this.currentTime = seconds;
    this.sound?.seek(seconds);
  }

  @action.bound release() {
    this.halt();
    this.sound?.release();
    this.sound = undefined;
  }

  @action private halt() {
    clearInterval(this.interval);
    this.isPlaying = false;
  }

  @action.bound private follow() {
    this.currentTime = Math.round(this.sound!.position);
    this.readLength();
  }

  @action private readLength() {
    this.duration = Math.round(this.sound!.length);
  }

  @action private end() {
    this.halt();
    this.currentTime = 0;
  }

  @action private fail() {
    console.log('failed to play the recording');
    this.hasFailed = true;
    if (this.isPlaying) notice.text('录音播放失败，请重试');
    this.halt();
  }
}

/** The address of a call's recording. It has a query already. */
export const recordingAddress = (url: string) => `${url}&showname='luyin'`;
