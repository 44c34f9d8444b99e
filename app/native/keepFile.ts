import { shareAsync } from 'expo-sharing';

/** The phone asks where a file that lies in the app's own folder shall go: no app writes into the common folders by itself. */
export const keepFile = (uri: string, _name: string) => shareAsync(uri);
