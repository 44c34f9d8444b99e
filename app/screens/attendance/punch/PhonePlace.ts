import { action, observable } from 'mobx';
import { notice } from '../../../services/notices/notice';
import { attempt } from '../../../ui/loading/attempt';
import { SignUtils } from './SignUtils';

export interface SignLocation {
  locationPoi: string;
  locationLat?: number;
  locationLong?: number;
}

/** In milliseconds. After this time the user may no longer be where the phone was found. */
const LONGEST_AGE = 5 * 60_000;

/** Where the phone is. */
export class PhonePlace {
  /** If the phone cannot be found, its last position is used for some minutes. */
  @observable.ref accessor current: SignLocation | undefined;
  private foundAt = 0;
  private running?: Promise<void>;

  get isLocating() {
    return !!this.running;
  }

  /**
   * While one search runs, every call waits for that one: the question for the permission leaves the app, and the return to it would begin
   * another.
   */
  locate = () => {
    this.running ??= this.find().finally(() => (this.running = undefined));
    return this.running;
  };

  /** The same under a toast, for a user who waits for it. */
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
