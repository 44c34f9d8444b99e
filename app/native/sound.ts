import { type AudioPlayer, type AudioStatus, createAudioPlayer } from 'expo-audio';
import { listen } from './audioMode';

export interface SoundEvents {
  onLoaded(): void;
  onFailed(): void;
  onEnd(): void;
}

/** A sound that can be played repeatedly. */
export class Sound {
  private player: AudioPlayer;
  private isLoaded = false;

  constructor(
    uri: string,
    private events: SoundEvents,
  ) {
    void listen();
    this.player = createAudioPlayer(uri);
    this.player.addListener('playbackStatusUpdate', this.follow);
  }

  private follow = ({ isLoaded, didJustFinish, error }: AudioStatus) => {
    if (error) return this.events.onFailed();
    if (isLoaded && !this.isLoaded) {
      this.isLoaded = true;
      this.events.onLoaded();
    }
    if (didJustFinish) {
      // Otherwise an Android phone would play on as soon as somebody seeks.
      this.player.pause();
      this.events.onEnd();
    }
  };

  /** In seconds; 0 until it has loaded. */
  get length() {
    return this.player.duration || 0;
  }

  /** In seconds. */
  get position() {
    return this.player.currentTime;
  }

  /** Plays from the beginning. */
  play() {
    this.seek(0);
    this.player.play();
  }

  /** Plays on from where it stands. */
  resume() {
    this.player.play();
  }

  pause() {
    this.player.pause();
  }

  stop() {
    this.player.pause();
  }

  seek(seconds: number) {
    void this.player.seekTo(seconds);
  }

  release() {
    this.player.remove();
  }
}
