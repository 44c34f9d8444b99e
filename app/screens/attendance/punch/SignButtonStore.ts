import dayjs from 'dayjs';
import { action, computed, observable } from 'mobx';
import type { SignType } from '../records';
import { PositionStatus } from './SignStore';

const SECOND = 1000;

export type PunchColor = 'blue' | 'gray' | 'green' | 'yellow';

export interface ButtonProps {
  selectedTime: string;
  /** How far the phone's clock is ahead of the platform's; false while nobody knows. */
  diffTime: number | false;
  positionStatus: PositionStatus;
  enableFieldPunch: boolean;
  /** When the shift has this punch; 0 when it has no time for it. */
  signTime: number;
  signType: SignType;
}

interface ButtonState {
  color: PunchColor;
  label: string;
  hint?: string;
}

const OUT_OF_REACH = '不在考勤打卡范围内';

/** The clock of a punch button, and what the button offers at that time. */
export class SignButtonStore {
  /** To the second, so that nothing is drawn in between; 0 before the platform's time is known. */
  @observable accessor showTime = 0;
  @observable.ref accessor props: ButtonProps;

  constructor(props: ButtonProps) {
    this.props = props;
  }

  @action.bound setProps(props: ButtonProps) {
    this.props = props;
    this.updateShowTimeString();
  }

  @action.bound updateShowTimeString() {
    const { diffTime } = this.props;
    if (diffTime !== false) this.showTime = Math.floor((Date.now() - diffTime) / SECOND) * SECOND;
  }

  @computed get showTimeString() {
    return this.showTime ? dayjs(this.showTime).format('HH:mm:ss') : '--:--:--';
  }

  @computed private get isArrivedTime() {
    return this.showTime > dayjs(this.props.selectedTime).startOf('day').valueOf();
  }

  /** Late, or too early to leave. */
  @computed private get isAbnormalOfTime() {
    const { signTime, signType } = this.props;
    return signType === 'go' ? this.showTime > dayjs(signTime).endOf('minute').valueOf() : this.showTime < signTime;
  }

  @computed.struct get state(): ButtonState {
    const { positionStatus, enableFieldPunch, signTime, signType } = this.props;
    const [usual, abnormal] = signType === 'go' ? ['上班打卡', '迟到打卡'] : ['下班打卡', '早退打卡'];
    if (positionStatus === PositionStatus.unknown) return { color: 'gray', label: '无法定位' };
    if (!this.isArrivedTime) return { color: 'gray', label: '未到时间' };
    if (!signTime) return { color: 'blue', label: usual };
    const isOutside = positionStatus === PositionStatus.outside;
    if (isOutside && !enableFieldPunch) return { color: 'gray', label: usual, hint: OUT_OF_REACH };
    if (this.isAbnormalOfTime) return { color: 'yellow', label: abnormal };
    return isOutside ? { color: 'green', label: '外勤打卡', hint: OUT_OF_REACH } : { color: 'blue', label: usual };
  }
}
