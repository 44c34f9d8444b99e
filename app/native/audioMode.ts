import { setAudioModeAsync } from 'expo-audio';

/** Plays voice messages from the loudspeaker, also on a muted iPhone. */
export const listen = () => setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true });

export const talk = () => setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
