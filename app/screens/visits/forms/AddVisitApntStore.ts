import dayjs from 'dayjs';
import type { FormValues } from '../../../forms/FormObject';
import { screenInFront } from '../../../navigation/NavigationService';
import { says } from '../../../services/http/says';
import { SentOnce } from '../../../services/http/SentOnce';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { MyVisitApi, type NewAppointment, type VisitParent } from '../../../services/visits/MyVisitApi';
import { type MyVisitRecord, VisitListType } from '../../../services/visits/VisitRecord';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { UserApi } from '../../account/api';
import { ApntFormStore } from './ApntFormStore';
import type { UpdateVisitApntParams } from './UpdateVisitApntStore';

export interface AddVisitApntParams {
  /** The parent that the form begins with. */
  parentParams?: VisitParent;
  /** The parent can't be changed. */
  parentDisabled?: boolean;
  /** The kind of the consultation plan's forms, and the function that it belongs to. */
  routeId?: string;
  mainFuncId?: string;
}

const MOST = 1000;

/** The user's own appointments of the same day, for the same reason. */
async function likeIt({ inviteDateTime, visitingPurpose, escortType, configVisitChannelId }: NewAppointment) {
  const filter = {
    status: VisitListType.reservation,
    startDateTime: startOfDay(inviteDateTime)!,
    endDateTime: endOfDay(inviteDateTime)!,
    visitingPurpose: [visitingPurpose],
    escortType: [escortType],
    channel: [configVisitChannelId],
  };
  return (await MyVisitApi.getMyVisitList(filter, 1, MOST, 'refused')).data;
}

export class AddVisitApntStore extends ApntFormStore {
  protected readonly toast = '设置中...';
  readonly inviter = new RecordStore('', UserApi.getRoles);
  private readonly sending = new SentOnce({
    submit: MyVisitApi.addMyVisit,
    list: likeIt,
    isSame: ({ pubFamilyId, promiseDateTime }: MyVisitRecord, sent) =>
      says({ pubFamilyId }, { pubFamilyId: sent.pubFamilyId }) && dayjs(promiseDateTime).isSame(sent.inviteDateTime, 'minute'),
    change({ id }, { pubFamilyId, stuId, apply, routeId: _, ...details }, first) {
      return says(first, { pubFamilyId, stuId, apply }) ? MyVisitApi.updateMyVisit({ id, ...details }) : undefined;
    },
  });

  constructor(private readonly params: AddVisitApntParams) {
    super({ name: '添加预约到访', routeId: params.routeId, parentId: params.mainFuncId });
  }

  /** The chosen child is dropped, because it belongs to the former parent. */
  onParentChange = (parent?: VisitParent) => {
    if (parent?.id !== this.form.getFieldValue('parentInfo')?.id) this.form.setFieldsValue({ stuInfo: undefined });
  };

  protected async send(values: FormValues) {
    const { replaceBy } = screenInFront();
    const { parentInfo, stuInfo, configVisitChannelId, escortType, inviteDateTime } = values;
    const appointment: NewAppointment = {
      ...{ configVisitChannelId, escortType, inviteDateTime },
      ...this.purposeOf(values),
      pubFamilyId: parentInfo.id,
      ...(stuInfo && { stuId: stuInfo.id }),
      ...(this.applyData && { apply: this.planFor(parentInfo.id), routeId: this.params.routeId }),
    };
    // After a lost reply the parent, the child and the plan cannot be changed here any more.
    await this.sending.send(appointment, (data) =>
      replaceBy('UpdateVisitApntScreen', { data, parentId: data.pubFamilyId } satisfies UpdateVisitApntParams),
    );
  }

  /** The plan goes along when another parent is chosen after it was filled in. */
  private planFor(recordId: string) {
    const plan = this.applyData!;
    return { ...plan, formInstFuncRelDto: { ...plan.formInstFuncRelDto, recordId } };
  }
}
