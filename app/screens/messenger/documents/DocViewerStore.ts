import { action, observable } from 'mobx';
import { download } from '../../../native/download';
import { keepFile } from '../../../native/keepFile';
import { screenInFront } from '../../../navigation/NavigationService';
import { showSuccess } from '../../../ui/attempt';
import { showLoading } from '../../../ui/loading';

/** A file of a chat. */
export interface FileMessage {
  url: string;
  fileName: string;
  size: number;
}

const PREVIEWED = ['ppt', 'doc', 'xls', 'pptx', 'docx', 'xlsx'];

export class DocViewerStore {
  /** The preview is open. */
  @observable accessor docStatus = false;

  constructor(readonly msg: FileMessage) {}

  get canPreview() {
    return PREVIEWED.includes(this.msg.url.split('.').pop()!);
  }

  @action.bound preview() {
    this.docStatus = true;
  }

  @action.bound closePreivew() {
    this.docStatus = false;
  }

  downloadFile = async () => {
    // The sender may have put a path into the name.
    const name = this.msg.fileName.split(/[/\\]/).pop()!;
    const screen = screenInFront();
    const removeToast = showLoading('下载中');
    try {
      await keepFile(await download(this.msg.url, name), name);
    } catch {
      return;
    } finally {
      removeToast();
    }
    await showSuccess('下载成功');
    screen.goBack();
  };
}
