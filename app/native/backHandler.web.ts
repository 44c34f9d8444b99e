/** A browser has no such button: its own history lies outside the app. */
export const BackHandler = {
  addEventListener: (_event: 'hardwareBackPress', _listener: () => boolean) => ({ remove: () => {} }),
  exitApp: () => {},
};
