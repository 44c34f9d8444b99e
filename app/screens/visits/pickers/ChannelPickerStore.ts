import { notice } from '../../../services/notice';
import { MyVisitApi, type VisitChannel } from '../../../services/visits/MyVisitApi';
import { SearchPickerStore } from './SearchPickerStore';

/** What a form's row hands to its picker. */
export interface RowPickerParams<Value> {
  value?: Value;
  showStr?: string;
  callback: (value?: Value, showStr?: string) => void;
}

export class ChannelPickerStore extends SearchPickerStore<VisitChannel> {
  constructor(private readonly params: RowPickerParams<string>) {
    super();
    this.selectedId = params.value;
  }

  protected find = (text: string) => MyVisitApi.getChannels(text);

  confirm = () => {
    if (this.data && !this.selectedId) return notice.text('请先选择渠道');
    this.handBack(() => this.params.callback(this.selected?.id, this.selected?.name));
  };
}
