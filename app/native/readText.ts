import { File } from 'expo-file-system';

/** The text of a file on this phone. */
export const readText = (uri: string) => new File(uri).text();
