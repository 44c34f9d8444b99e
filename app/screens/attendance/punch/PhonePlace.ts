import { action, observable } from 'mobx';
import { notice } from '../../../services/notice';
import { attempt } from '../../../ui/attempt';
import { SignUtils } from './SignUtils';

export interface SignLocation {
  locationPoi: string;
  locationLat?: number;
  locationLong?: number;
}

/** In milliseconds. Whoever was at the school then may be elsewhere by now. */
const LONGEST_AGE = 5 * 60_000;

/** Where the phone is. */
export class PhonePlace {
  /** When the phone cannot be found, its last position stands for some minutes. */
  @observable.ref accessor current: SignLocation | undefined;
  private foundAt = 0;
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
  locateInFront = () => attempt('定位中', this.locate);

  private async find() {
    try {
      const { address, latitude, longitude } = await SignUtils.getLocation();
      this.take({ locationPoi: address, locationLat: latitude, locationLong: longitude });
      this.foundAt = Date.now();
    } catch (error) {
      notice.text((error as Error).message);
      if (Date.now() - this.foundAt > LONGEST_AGE) this.take(undefined);
    }
  }

  @action private take(location?: SignLocation) {
    this.current = location;
  }
}
