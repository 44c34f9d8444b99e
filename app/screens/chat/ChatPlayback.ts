import { action, observable } from 'mobx';
import { Sound } from '../../native/sound';
import { ChatSessionStore } from '../../stores/ChatSessionStore';

/** One voice message plays at a time; the last one stays loaded. */
export class ChatPlayback {
  @observable accessor voicePlaying = false;
  @observable accessor voiceLoading = false;
  activeVoiceId: string | undefined;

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
    this.activeVoiceId = id;
    this.setState(ChatSessionStore.sound ? 'playing' : 'loading');
    ChatSessionStore.sound ??= this.load(uri);
    ChatSessionStore.sound.play();
  }

  private load(uri: string) {
    const sound: Sound = new Sound(uri, {
      onLoaded: () => ChatSessionStore.sound === sound && this.voiceLoading && this.setState('playing'),
      onFailed: () => {
        console.log('failed to load the sound');
        if (ChatSessionStore.sound === sound) this.stopSound(true);
      },
      onEnd: () => ChatSessionStore.sound === sound && this.setState('idle'),
    });
    return sound;
  }

  stopSound(isReleased = false) {
    ChatSessionStore.sound?.stop();
    this.setState('idle');
    if (isReleased) this.releaseSound();
  }

  releaseSound() {
    ChatSessionStore.sound?.release();
    ChatSessionStore.sound = undefined;
  }
}
