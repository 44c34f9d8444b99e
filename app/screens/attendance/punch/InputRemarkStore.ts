import { action, observable } from 'mobx';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { type RemarkNeeds, type SendPunch, SendResult } from './sendPunch';

export interface RemarkParams extends RemarkNeeds {
  /** Empty for a punch that is missing. */
  signTime: number | string;
  signPoi: string;
  onSubmit: SendPunch;
}

const UNTIL_READ = 2000;

export class InputRemarkStore implements FormPageStore {
  readonly form = new FormObject();
  @observable.ref accessor photos: string[] = [];
  @observable accessor remark = '';
  private isSent = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly params: RemarkParams) {}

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
    this.isSent = true;
    this.timer = setTimeout(screen.goBack, UNTIL_READ);
    return undefined;
  };

  /** Until the message of success has been read, the screen stays, and may be left. */
  hasInput = () => !this.isSent && this.form.hasChanges();

  close = () => clearTimeout(this.timer);
}
