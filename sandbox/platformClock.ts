import { perWorld } from './world';

/** The platform's clock. The test page can set it. */
export const platformClock = perWorld(() => ({
  ahead: 0,
  get now() {
    return Date.now() + this.ahead;
  },
  set now(time: number) {
    this.ahead = time - Date.now();
  },
}));
