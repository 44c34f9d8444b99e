import { action } from 'mobx';
import { MyVisitApi, type VisitParent } from '../../../services/visits/MyVisitApi';
import { PickerStore } from './PickerStore';

export interface ParentPickerParams {
  /** Gets nothing when nobody was chosen. */
  callBack: (parent?: VisitParent) => void;
}

export class ParentPickerStore extends PickerStore<VisitParent> {
  constructor(private readonly opened: ParentPickerParams) {
    super();
  }

  protected find = async (text: string) => (await MyVisitApi.getVisitParantList(text)).data;

  @action.bound onSubmit(text: string) {
    this.choose();
    super.onSubmit(text);
  }

  confirm = () => this.finish(() => this.opened.callBack(this.selected));
}
