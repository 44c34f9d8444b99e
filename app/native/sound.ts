import { createAudioPlayer, type AudioPlayer, type AudioStatus } from 'expo-audio';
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
    if (didJustFinish) this.events.onEnd();
  };

  /** Plays from the beginning. */
  play() {
    void this.player.seekTo(0);
    this.player.play();
  }

  stop() {
    this.player.pause();
  }

  release() {
    this.player.remove();
  }
}
