import dayjs from 'dayjs';
import { action, observable } from 'mobx';
import type { FormValues } from '../../../forms/FormObject';
import { ParentApi } from '../../../services/parents/ParentApi';
import { MyVisitApi, type VisitChannel } from '../../../services/visits/MyVisitApi';
import type { MyVisitRecord } from '../../../services/visits/VisitRecord';
import { attempt } from '../../../ui/attempt';
import { ApntFormStore } from './ApntFormStore';
import { MY_PLAN } from './plans';
import type { VisitStudent } from './StuSelectField';

export interface UpdateVisitApntParams {
  data: MyVisitRecord;
  parentId: string;
}

const studentFields = ({ id, name, gender, grade, school }: VisitStudent) => ({
  stuId: id,
  stuName: name,
  stuGender: gender,
  stuGrade: grade,
  stuSchool: school,
});

export class UpdateVisitApntStore extends ApntFormStore {
  protected readonly toast = '改约中...';
  /** All channels that can be chosen; missing until they are there. */
  @observable.ref accessor channelInfo: VisitChannel[] | undefined;
  /** An appointment of today can only be moved within today. */
  readonly latest = () => (dayjs(this.data.promiseDateTime).isSame(dayjs(), 'day') ? dayjs().endOf('day') : undefined);

  constructor(private readonly data: MyVisitRecord) {
    super({ name: '修改预约到访', ...MY_PLAN });
  }

  load = () => attempt('加载中...', async () => this.setChannelInfo(await MyVisitApi.getChannels('')));

  /** A record tells only the name of its channel. */
  channelOf = (name?: string) => this.channelInfo?.find((channel) => channel.name === name);

  /** What was not touched stays as it is now: a colleague may have changed it since this form was opened. */
  protected async send(values: FormValues) {
    const { id } = this.data;
    const current = await ParentApi.getParentVisAptDetails({ id });
    const changed = this.form.getChangedValues();
    const { escortType, configVisitChannelId, apntTime, stuInfo } = changed;
    const purpose = this.purpose === undefined ? { visitingPurpose: current.visitingPurpose! } : this.purposeOf(values);
    await MyVisitApi.updateMyVisit({
      id,
      ...purpose,
      escortType: escortType ?? current.escortType,
      configVisitChannelId: configVisitChannelId ?? this.channelOf(current.channel)?.id ?? values.configVisitChannelId,
      inviteDateTime: dayjs(apntTime ?? current.promiseDateTime).toDate(),
      ...(stuInfo?.id && studentFields(stuInfo)),
    });
    if (this.applyData) await MyVisitApi.updateVisitConsultPlan(id, this.applyData, MY_PLAN.routeId);
  }

  @action private setChannelInfo(channels: VisitChannel[]) {
    this.channelInfo = channels;
  }
}
