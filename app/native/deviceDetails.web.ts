const { timeZone, locale } = Intl.DateTimeFormat().resolvedOptions();

export async function readDeviceDetails() {
  return {
    ...globalThis.DeviceInfo,
    deviceLocale: locale,
    timezone: timeZone,
    userAgent: navigator.userAgent,
    isEmulator: false,
    isTablet: false,
  };
}
