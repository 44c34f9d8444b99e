const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

const STARTS = ['setTimeout', 'setInterval'];

/** Switches the phone off after its tests, as a browser's window is closed: the app would go on waiting for its services. */
module.exports = class PhoneEnvironment extends ReactNativeEnvironment {
  timers = new Set();

  async setup() {
    await super.setup();
    for (const name of STARTS) {
      const start = this.global[name];
      this.global[name] = (...work) => {
        const timer = start(...work);
        this.timers.add(timer);
        return timer;
      };
    }
  }

  async teardown() {
    for (const name of STARTS) this.global[name] = () => {};
    for (const timer of this.timers) clearTimeout(timer);
    await super.teardown();
  }
};
