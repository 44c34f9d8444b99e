/** Where the platform's servers stand; one setting of the build. */
export const origin = process.env.EXPO_PUBLIC_SERVER || 'http://localhost:4000';
