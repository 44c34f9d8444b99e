import { action } from 'mobx';
import { MyVisitApi, type VisitParent } from '../../../services/visits/MyVisitApi';
import { SearchPickerStore } from './SearchPickerStore';

export interface ParentPickerParams {
  /** Gets nothing when nobody was chosen. */
  callBack: (parent?: VisitParent) => void;
}

export class ParentPickerStore extends SearchPickerStore<VisitParent> {
  constructor(private readonly params: ParentPickerParams) {
    super();
  }

  protected find = async (text: string) => (await MyVisitApi.getVisitParantList(text)).data;

  @action.bound onSubmit(text: string) {
    this.choose();
    super.onSubmit(text);
  }

  confirm = () => this.handBack(() => this.params.callBack(this.selected));
}
