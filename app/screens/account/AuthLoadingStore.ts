import NetInfo from '@react-native-community/netinfo';
import { action, observable } from 'mobx';
import { navigate } from '../../navigation/NavigationService';
import { resumeAtStart, resumeSession } from './resumeSession';

const FIRST_DELAY = 2000;
const LONGEST_DELAY = 15_000;

/** Checks the stored login. While the service can't be reached it goes on trying, because the user is still logged in. */
export class AuthLoadingStore {
  @observable accessor hasFailed = false;
  private delay = FIRST_DELAY;
  private timer?: ReturnType<typeof setTimeout>;
  private isChecking = false;
  private stopListening = () => {};

  start() {
    let wasOffline = false;
    this.stopListening = NetInfo.addEventListener(({ isConnected }) => {
      if (isConnected && wasOffline) this.retry();
      wasOffline = isConnected === false;
    });
    void this.check(resumeAtStart);
  }

  stop() {
    this.stopListening();
    clearTimeout(this.timer);
  }

  reload = () => this.check(() => resumeSession());

  private retry = () => void this.check(() => resumeSession(true));

  private async check(resume: typeof resumeSession) {
    if (this.isChecking) return;
    this.isChecking = true;
    clearTimeout(this.timer);
    const next = await resume();
    this.isChecking = false;
    if (next) return navigate(next);
    this.tellFailure();
    this.timer = setTimeout(this.retry, this.delay);
    this.delay = Math.min(2 * this.delay, LONGEST_DELAY);
  }

  @action private tellFailure() {
    this.hasFailed = true;
  }
}
