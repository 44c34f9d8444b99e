/** In a browser the app talks to the server that it came from. */
export const origin = process.env.EXPO_PUBLIC_SERVER || globalThis.location?.origin || 'http://localhost';
