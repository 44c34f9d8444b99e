import NetInfo from '@react-native-community/netinfo';

/** True only if nothing can leave the phone. */
export const isOffline = async () => (await NetInfo.fetch()).isConnected === false;
