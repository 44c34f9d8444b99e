import { action, observable } from 'mobx';
import type { FormValues } from '../../../forms/FormObject';
import { MyVisitApi, type VisitParent } from '../../../services/visits/MyVisitApi';
import { attempt } from '../../../ui/attempt';
import { UserApi } from '../../account/api';
import { ApntFormStore } from './ApntFormStore';

export interface AddVisitApntParams {
  /** The parent that the form begins with. */
  parentParams?: VisitParent;
  /** The parent can't be changed. */
  parentDisabled?: boolean;
  /** The kind of the consultation plan's forms, and the function that it belongs to. */
  routeId?: string;
  mainFuncId?: string;
}

export class AddVisitApntStore extends ApntFormStore {
  protected readonly toast = '设置中...';
  @observable accessor inviterInfo = '';

  constructor(private readonly params: AddVisitApntParams) {
    super({ name: '添加预约到访', routeId: params.routeId, parentId: params.mainFuncId });
  }

  load = () =>
    attempt('', async () => {
      const { nickName = '' } = (await UserApi.getRoles()) ?? {};
      this.setInviterInfo(nickName);
    });

  /** Children belong to their parents. */
  onParentChange = (parent?: VisitParent) => {
    if (parent?.id !== this.form.getFieldValue('parentInfo')?.id) this.form.setFieldsValue({ stuInfo: undefined });
  };

  protected async send(values: FormValues) {
    const { parentInfo, stuInfo, configVisitChannelId, escortType, inviteDateTime } = values;
    await MyVisitApi.addMyVisit({
      ...{ configVisitChannelId, escortType, inviteDateTime },
      ...this.purposeOf(values),
      pubFamilyId: parentInfo.id,
      ...(stuInfo && { stuId: stuInfo.id }),
      ...(this.applyData && { apply: this.planFor(parentInfo.id), routeId: this.params.routeId }),
    });
  }

  /** The plan goes along when another parent is chosen after it was filled in. */
  private planFor(recordId: string) {
    const plan = this.applyData!;
    return { ...plan, formInstFuncRelDto: { ...plan.formInstFuncRelDto, recordId } };
  }

  @action private setInviterInfo(name: string) {
    this.inviterInfo = name;
  }
}
