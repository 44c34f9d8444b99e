import { type AudioMode, setAudioModeAsync, setIsAudioActiveAsync } from 'expo-audio';

/** Voice messages are heard on a muted iPhone, too. The music of another app pauses for them. */
const VOICE: Partial<AudioMode> = { playsInSilentMode: true, interruptionMode: 'doNotMix' };

/** Plays voice messages from the loudspeaker. */
export const listen = () => setAudioModeAsync({ ...VOICE, allowsRecording: false });

export const talk = () => setAudioModeAsync({ ...VOICE, allowsRecording: true });

export async function endTalk() {
  await listen();
  // On an iPhone the music goes on only when it is told so. After a voice message that was played, the player does it.
  if (ios) await setIsAudioActiveAsync(false).catch(() => {});
}
