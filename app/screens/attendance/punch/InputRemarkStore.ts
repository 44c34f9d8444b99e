import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notice';
import { type RemarkNeeds, type SendPunch, SendResult } from './sendPunch';

export interface RemarkParams extends RemarkNeeds {
  /** Empty for a punch that is missing. */
  signTime: number | string;
  signPoi: string;
  onSubmit: SendPunch;
}

const UNTIL_READ = 2000;

export class InputRemarkStore {
  @observable.ref accessor photos: string[] = [];
  @observable accessor remark = '';
  @observable accessor isSent = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly params: Partial<RemarkParams>) {}

  @action.bound updateData(data: Partial<Pick<InputRemarkStore, 'photos' | 'remark'>>) {
    Object.assign(this, data);
  }

  submit = async () => {
    const { enableFieldPhoto, enableFieldRemark, onSubmit } = this.params;
    const remark = this.remark.trim();
    if (enableFieldRemark && !remark) return notice.text('请填写备注');
    if (enableFieldPhoto && !this.photos.length) return notice.text('请上传照片');
    if (this.isSent) return undefined;
    const screen = screenInFront();
    if ((await onSubmit!(remark, this.photos)) === SendResult.notDone) return undefined;
    this.setSent();
    this.timer = setTimeout(screen.goBack, UNTIL_READ);
    return undefined;
  };

  @action private setSent() {
    this.isSent = true;
  }

  close = () => clearTimeout(this.timer);
}
