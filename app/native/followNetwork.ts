import NetInfo from '@react-native-community/netinfo';

/** Calls the listener with every change of the network. */
export const followNetwork = NetInfo.addEventListener;
