import dayjs from 'dayjs';
import { currentVisit } from '../../../crm/visits/currentVisit';
import type { FormValues } from '../../../forms/FormObject';
import { MyVisitApi } from '../../../services/visits/MyVisitApi';
import { type MyVisitRecord, type ParentVisitRecord, VisitListType } from '../../../services/visits/VisitRecord';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { ApntFormStore } from './ApntFormStore';
import { MY_PLAN } from './plans';
import type { VisitStudent } from './StuSelectField';

export interface UpdateVisitApntParams {
  /** From the inviter's lists or from the parent's. */
  data: MyVisitRecord & Pick<ParentVisitRecord, 'gender'>;
  parentId?: string;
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
  /** All channels that can be chosen. */
  readonly channelInfo = new RecordStore('加载中...', () => MyVisitApi.getChannels(''));
  /** An appointment of today can only be moved within today. */
  latest = () => (dayjs(this.data.promiseDateTime).isSame(dayjs(), 'day') ? dayjs().endOf('day') : undefined);

  constructor(private readonly data: UpdateVisitApntParams['data']) {
    super(MY_PLAN);
  }

  /** A record tells only the name of its channel. */
  channelOf = (name?: string) => this.channelInfo.data?.find((channel) => channel.name === name);

  /**
   * What was not touched stays as it is now: a colleague may have changed it since this form was opened. An inviter who does not look after the
   * parent may not read their records; then what the list knows stands.
   */
  protected async send(values: FormValues) {
    const current = (await currentVisit(this.data.id, VisitListType.reservation)) ?? this.data;
    const { escortType, configVisitChannelId, apntTime, stuInfo } = this.form.getChangedValues();
    const purpose = this.purpose === undefined ? { visitingPurpose: current.visitingPurpose! } : this.purposeOf(values);
    const { id } = this.data;
    await MyVisitApi.updateMyVisit({
      id,
      ...purpose,
      escortType: escortType ?? current.escortType,
      configVisitChannelId: configVisitChannelId ?? this.channelOf(current.channel)?.id ?? values.configVisitChannelId,
      inviteDateTime: dayjs(apntTime ?? current.promiseDateTime).toDate(),
      ...(stuInfo?.id && studentFields(stuInfo)),
    });
    // An earlier try may have brought the plan, and lost the reply.
    if (this.applyData && !current.approveId) await MyVisitApi.updateVisitConsultPlan(id, this.applyData, MY_PLAN.routeId);
  }
}
