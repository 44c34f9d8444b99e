import type { FormValues } from '../../../forms/FormObject';
import { openAbove } from '../../../navigation/NavigationService';
import { MyVisitApi, type NewAppointment, type VisitParent } from '../../../services/visits/MyVisitApi';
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

  constructor(private readonly params: AddVisitApntParams) {
    super({ routeId: params.routeId, parentId: params.mainFuncId });
  }

  /** The chosen child is dropped, because it belongs to the former parent. */
  onParentChange = (parent?: VisitParent) => {
    if (parent?.id !== this.form.getFieldValue('parentInfo')?.id) this.form.setFieldsValue({ stuInfo: undefined });
  };

  protected override once = ({ parentInfo: { id } }: FormValues) => ({
    subject: `appointment ${id}`,
    look: () => openAbove('ParentApntRecordScreen', { parentId: id }),
  });

  protected send(values: FormValues) {
    const { parentInfo, stuInfo, configVisitChannelId, escortType, inviteDateTime } = values;
    const appointment: NewAppointment = {
      ...{ configVisitChannelId, escortType, inviteDateTime },
      ...this.purposeOf(values),
      pubFamilyId: parentInfo.id,
      ...(stuInfo && { stuId: stuInfo.id }),
      ...(this.applyData && { apply: this.planFor(parentInfo.id), routeId: this.params.routeId }),
    };
    return MyVisitApi.addMyVisit(appointment);
  }

  /** The plan goes along when another parent is chosen after it was filled in. */
  private planFor(recordId: string) {
    const plan = this.applyData!;
    return { ...plan, formInstFuncRelDto: { ...plan.formInstFuncRelDto, recordId } };
  }
}
