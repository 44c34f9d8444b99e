import dayjs from 'dayjs';
import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { tellRefusal } from '../../../services/http/tellRefusal';
import { notice } from '../../../services/notices/notice';
import { startOfDay } from '../../../services/utils/days';
import { newestOnly } from '../../../services/utils/newestOnly';
import { LazyRequest, run } from '../../../ui/loading/attempt';
import { showLoading } from '../../../ui/loading/loading';
import { PunchCardApi } from '../PunchCardApi';
import { type DaySignData, type SignType } from '../records';
import { PhonePlace, type SignLocation } from './PhonePlace';
import { entryOf, type RemarkNeeds, type SendPunch, SendResult } from './sendPunch';
import { type ActualSignData, attendanceDayOf, punchesOf, scheduleOf } from './signData';
import { SignUtils } from './SignUtils';

export enum PositionStatus {
  unknown = -1,
  outside,
  inside,
}

/** How many seconds the reason of a refusal is shown. At first the toast of the reloading day covers it. */
const UNTIL_READ = 4;

/** The longest time from a press to its punch, in milliseconds. A phone needs less to locate itself. */
const LONGEST_WAIT = 60_000;

/** The user's day, and their punches. */
export class SignStore {
  /** YYYY-MM-DD; empty until the platform has said which day it is. */
  @observable accessor selectedTime = '';
  /** Shift and punches of the selected day. */
  @observable.ref accessor signData: DaySignData | undefined;
  /** How far the phone's clock is ahead of the platform's: taken when a day arrives. */
  @observable accessor diffTime: number | false = false;
  @observable accessor userName = '';
  @observable accessor hasFailed = false;
  requestLoading = false;
  private newest = newestOnly();
  private readonly place = new PhonePlace();

  get currentLocation() {
    return this.place.current;
  }

  @computed get scheduleData() {
    return scheduleOf(this.signData ?? {}, this.selectedTime);
  }

  @computed get positionStatus() {
    const { currentLocation } = this;
    if (!currentLocation) return PositionStatus.unknown;
    const { placeDto } = this.scheduleData;
    const isInside = !placeDto.length || SignUtils.checkPosition(placeDto, currentLocation as Required<SignLocation>);
    return isInside ? PositionStatus.inside : PositionStatus.outside;
  }

  /** -1 for a past day, 0 for the current attendance day, 1 for one to come. */
  @computed get dayDataType() {
    const today = attendanceDayOf(this.signData?.serverTime);
    if (this.selectedTime === today) return 0;
    return this.selectedTime < today ? -1 : 1;
  }

  @computed get punches() {
    const { signData, scheduleData: schedule, dayDataType } = this;
    return signData && punchesOf(signData, { schedule, isPast: dayDataType < 0, isCurrent: dayDataType === 0 });
  }

  /** The platform's time. */
  private get now() {
    return Date.now() - (this.diffTime || 0);
  }

  private get isOutdated() {
    return !!this.signData && attendanceDayOf(this.signData.serverTime) !== attendanceDayOf(this.now);
  }

  /** Shows the current day whenever the page comes to the front, and nothing until that has loaded. */
  initData = () => this.open('');

  /** An app that stays open over the night shows the new day; otherwise it would take a punch in for one out. */
  turnDay = () => {
    if (this.isOutdated && !this.requestLoading) void this.initData();
  };

  /**
   * Somebody is back in the app: in between the day may have turned, the phone may have come to the school, its clock may have been put
   * right, and another phone may have punched.
   */
  comeBack = () => {
    if (this.isOutdated) return this.turnDay();
    void this.place.locate();
    if (this.signData && !this.requestLoading) void this.getSignData(true);
  };

  /** Loads the day that could not be loaded. */
  reload = () => this.open(this.selectedTime);

  onDatePickerChange = (date: Date) => this.open(dayjs(date).format('YYYY-MM-DD'));

  onScheduleClick = () => navigate('MyClassDetailScreen', { classId: this.scheduleData.classId });

  @action private async open(day: string, locates = true) {
    this.selectedTime = day;
    this.signData = undefined;
    this.hasFailed = false;
    await LazyRequest(() => Promise.all([this.getSignData(), locates && this.place.locate()]), '加载中');
  }

  private async getSignData(isQuiet = false) {
    const isNewest = this.newest();
    const dateTime = startOfDay(this.selectedTime);
    const signData = await PunchCardApi.getSignData(dateTime ? { dateTime } : {}, isQuiet).catch(() => undefined);
    if (isNewest() && (signData || !isQuiet)) this.setSignData(signData);
  }

  @action private setSignData(signData?: DaySignData) {
    this.hasFailed = !signData;
    if (!signData) return;
    const serverTime = dayjs(signData.serverTime);
    this.selectedTime ||= attendanceDayOf(serverTime);
    this.diffTime = serverTime.isValid() ? Date.now() - serverTime.valueOf() : false;
    this.userName = signData.userName;
    this.signData = signData;
  }

  onSignClick = (type: SignType) => (time: number) => () => this.handleSignClick(type, time);

  private async handleSignClick(type: SignType, time: number, old?: Pick<ActualSignData, 'actualSignRemark' | 'actualSignPhotos'>) {
    if (this.isOutdated) return this.initData();
    // The user may have moved while the app was in the background. Without a position nobody can punch, so a press looks for one. The button
    // read "无法定位" then, so it does not punch yet; whoever updates a punch has already confirmed that.
    const isMeant = !!this.currentLocation || !!old;
    if (!this.currentLocation || this.place.isLocating) await this.place.locateInFront();
    const { positionStatus, dayDataType, scheduleData, currentLocation } = this;
    if (!isMeant || !currentLocation || dayDataType === 1) return undefined;
    const { enableFieldPunch, enableFieldPhoto, enableFieldRemark } = scheduleData;
    if (positionStatus === PositionStatus.outside && enableFieldPunch && (enableFieldPhoto || enableFieldRemark))
      return this.navigateInputRemark(this.sendSignRequest(type), time, currentLocation.locationPoi, scheduleData);
    if (this.requestLoading) return undefined;
    await this.sendSignRequest(type)(old?.actualSignRemark, old?.actualSignPhotos);
    // The punch may be stored even if no answer came, so the day is loaded again. The phone has just been located: doing that again could
    // take long, and its toast would hide why the punch was refused.
    return this.open('', false);
  }

  private navigateInputRemark(onSubmit: SendPunch, signTime: number | string, signPoi: string, needs: Partial<RemarkNeeds> = {}) {
    const { enableFieldPhoto = false, enableFieldRemark = false } = needs;
    navigate('InputRemarkScreen', { enableFieldPhoto, enableFieldRemark, signTime, signPoi, onSubmit });
  }

  /** Without a location it punches where the phone is now; with one it adds a remark to the punch that was made there. */
  sendSignRequest =
    (type: SignType, location?: SignLocation): SendPunch =>
    async (remark = '', photos = []) => {
      if (this.requestLoading) return SendResult.notDone;
      this.requestLoading = true;
      const pressedAt = Date.now();
      let result = SendResult.notDone;
      const punch = async () => {
        // The day is read again, too: another phone may have punched in, or only the reply got lost. A second punch would make the user late.
        if (!location) await Promise.all([this.place.locate(), type === 'go' && this.getSignData(true)]);
        const place = location ?? this.currentLocation;
        if (!place) return;
        // If the phone was put away meanwhile, this goes on only when it is used again, perhaps on the next morning.
        if (this.isOutdated || Date.now() - pressedAt > LONGEST_WAIT) {
          result = SendResult.refused;
          return notice.text(this.isOutdated ? '新的一天已开始，请重新打卡' : '打卡已超时，请重新打卡', UNTIL_READ);
        }
        const isThere = !location && type === 'go' && !!this.signData?.punchInTime;
        if (!isThere) await PunchCardApi.sendSignRequest(entryOf(type, place, remark, photos));
        result = SendResult.sent;
        notice.text('提交成功');
      };
      await run(punch, showLoading('请求中'), (error) => {
        if (tellRefusal(error, UNTIL_READ)) result = SendResult.refused;
      });
      this.requestLoading = false;
      return result;
    };

  onAddRemarkClick = (type: SignType) => () => {
    const { actualSignTime, actualSignPoi } = this.punches![type];
    this.navigateInputRemark(this.sendSignRequest(type, { locationPoi: actualSignPoi }), actualSignTime, actualSignPoi);
  };

  onOffUpdateSignClick = async () => {
    const day = this.selectedTime;
    // A question that was opened last night must not punch the user out when they answer it in the morning.
    if ((await SignUtils.requestConfirmation()) === 'cancel' || day !== this.selectedTime || !this.punches) return;
    await this.handleSignClick('off', this.now, this.punches.off);
  };
}
