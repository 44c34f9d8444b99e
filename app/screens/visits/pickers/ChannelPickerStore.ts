import { notice } from '../../../services/notices/notice';
import { MyVisitApi, type VisitChannel } from '../../../services/visits/MyVisitApi';
import { PickerStore } from './PickerStore';

/** What a form's row hands to its picker. */
export interface RowPickerParams<Value> {
  value?: Value;
  showStr?: string;
  callback: (value?: Value, showStr?: string) => void;
}

export class ChannelPickerStore extends PickerStore<VisitChannel> {
  constructor(private readonly opened: RowPickerParams<string>) {
    super();
    if (opened.value) this.selected = { id: opened.value, name: opened.showStr ?? '' };
  }

  protected find = (text: string) => MyVisitApi.getChannels(text);

  confirm = () => {
    if (this.isTotalKnown && !this.selected) return notice.text('请先选择渠道');
    this.finish(() => this.opened.callback(this.selected?.id, this.selected?.name));
  };
}
