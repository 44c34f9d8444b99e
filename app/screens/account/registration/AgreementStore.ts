import { action, observable } from 'mobx';
import { download } from '../../../native/download';
import { screenInFront } from '../../../navigation/NavigationService';
import { handBack } from '../../../navigation/sendAndClose';
import { notice } from '../../../services/notices/notice';
import type { AgreementType } from '../AgreementType';

export interface AgreementParams {
  url: string;
  type: AgreementType;
  /** Already agreed to. */
  agree: boolean;
  setAgreement: () => void;
}

export class AgreementStore {
  private readonly screen = screenInFront();
  /** The address of the text's local copy, once it has loaded. */
  @observable accessor copy = '';
  @observable accessor progress = 0;
  @observable accessor hasFailed = false;
  private readonly leaving = new AbortController();

  constructor(private readonly params: AgreementParams) {}

  @action private setProgress(percent: number) {
    this.progress = Math.floor(percent);
  }

  @action private setCopy(path: string) {
    this.copy = path;
  }

  @action private setFailed(value: boolean) {
    this.hasFailed = value;
  }

  load = async () => {
    const { url = '', type } = this.params;
    this.setFailed(false);
    try {
      if (!url.includes('.md')) throw new Error('非 md 文件');
      this.setCopy(await download(encodeURI(url), `${type}.md`, (percent) => this.setProgress(percent), this.leaving.signal));
    } catch {
      if (this.leaving.signal.aborted) return;
      notice.text('文件查看失败', 2);
      this.setFailed(true);
    }
  };

  stop() {
    this.leaving.abort();
  }

  submit = () => handBack(this.screen, this.params.setAgreement);
}
