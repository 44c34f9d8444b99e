import { setAudioModeAsync } from 'expo-audio';

/** An iPhone with the mute switch on plays a voice message all the same, and from its loudspeaker. */
export const listen = () => setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true });

export const talk = () => setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
