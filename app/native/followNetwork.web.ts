import NetInfo, { type NetInfoChangeHandler } from '@react-native-community/netinfo';

/** Some browsers don't report a lost network where the package listens for it, so the window's own events are followed too. */
export function followNetwork(listener: NetInfoChangeHandler) {
  for (const event of ['online', 'offline']) window.addEventListener(event, () => void NetInfo.refresh());
  return NetInfo.addEventListener(listener);
}
