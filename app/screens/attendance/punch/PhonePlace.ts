import { action, observable } from 'mobx';
import { notice } from '../../../services/notices/notice';
import { attempt } from '../../../ui/loading/attempt';
import { SignUtils } from './SignUtils';

export interface SignLocation {
  locationPoi: string;
  locationLat?: number;
  locationLong?: number;
}

/** Where the phone is. */
export class PhonePlace {
  /** The last position stays in use when the phone cannot be found again, as happens indoors. */
  @observable.ref accessor current: SignLocation | undefined;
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
    } catch (error) {
      notice.text((error as Error).message);
    }
  }

  @action private take(location: SignLocation) {
    this.current = location;
  }
}
