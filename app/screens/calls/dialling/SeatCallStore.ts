import { action, computed, observable } from 'mobx';
import { followCalls } from '../../../native/callSeat';
import { AppStore } from '../../../services/AppStore';
import { addOutboundRecord, onCallEndHandle } from '../../../services/calls/dialling';

/** The call of the seat that is under way, in either direction. */
export class SeatCallStore {
  /** The number of the person who has called the seat. */
  @observable accessor caller = '';
  @observable accessor answeredAt: number | undefined;
  @observable accessor isFolded = false;

  /** Follows the calls of the seat, until the returned function is called. */
  follow = () =>
    followCalls({
      onIncomingCallReceived: this.onIncoming,
      onCallRing: (cusData) => void addOutboundRecord(cusData).catch(() => {}),
      onCallAnswered: action(() => (this.answeredAt = Date.now())),
      onCallEnd: this.onEnd,
    });

  @computed get isUnderWay() {
    return !!this.caller || !!AppStore.isCalling.key;
  }

  /** The name of the person at the other end. */
  get name() {
    return this.caller || AppStore.isCalling.name;
  }

  /** Somebody calls, and nobody has taken the call yet. */
  @computed get isWaiting() {
    return !!this.caller && !this.answeredAt;
  }

  @action.bound fold() {
    this.isFolded = !this.isFolded;
  }

  @action.bound private onIncoming(number: unknown) {
    this.caller = typeof number === 'string' && number ? number : '未知号码';
  }

  @action.bound private onEnd() {
    this.caller = '';
    this.answeredAt = undefined;
    this.isFolded = false;
    onCallEndHandle();
  }
}
