import { action, observable } from 'mobx';
import { notice } from '../../../services/notice';
import { showLoading } from '../../../ui/loading';
import { SignUtils } from './SignUtils';

export interface SignLocation {
  locationPoi: string;
  locationLat?: number;
  locationLong?: number;
}

/** Where the phone is. */
export class PhonePlace {
  /** The last fix; one that fails doesn't clear it. */
  @observable.ref accessor current: SignLocation | undefined;
  private running?: Promise<void>;

  get isLocating() {
    return !!this.running;
  }

  /** A phone that asks for the permission leaves the app, and comes back while it is still being located. */
  locate = () => {
    this.running ??= this.find().finally(() => (this.running = undefined));
    return this.running;
  };

  /** The same where somebody waits for it. */
  locateInFront = async () => {
    const removeToast = showLoading('定位中');
    await this.locate();
    removeToast();
  };

  private async find() {
    try {
      const { address, latitude, longitude } = await SignUtils.getLocation();
      this.take({ locationPoi: address, locationLat: latitude, locationLong: longitude });
    } catch (error) {
      notice.text((error as Error).message);
    }
  }

  @action private take(location: SignLocation) {
    this.current = location;
  }
}
