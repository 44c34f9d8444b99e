import { action, observable } from 'mobx';
import { UNNAMED_FILE } from '../../../im/chatModel';
import { downloadApart } from '../../../native/download';
import { keepFile } from '../../../native/keepFile';
import { screenInFront } from '../../../navigation/NavigationService';
import { showLoading, showSuccess } from '../../../ui/loading';

/** A file of a chat. */
export interface FileMessage {
  url: string;
  fileName?: string;
  size: number;
}

const PREVIEWED = ['ppt', 'doc', 'xls', 'pptx', 'docx', 'xlsx'];

/** The sender chose the name. A path in it, or a name that stands for a folder, could lead to other files of the phone. */
function plainName(name = '') {
  const last = name.split(/[/\\]/).pop()!.trim();
  return /^\.*$/.test(last) ? UNNAMED_FILE : last;
}

export class DocViewerStore {
  /** The preview is open. */
  @observable accessor docStatus = false;
  readonly fileName: string;

  constructor(readonly msg: FileMessage) {
    this.fileName = plainName(msg.fileName);
  }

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
    const { fileName } = this;
    const screen = screenInFront();
    const removeToast = showLoading('下载中');
    try {
      if (!(await keepFile(await downloadApart(this.msg.url, fileName), fileName))) return;
    } catch {
      return;
    } finally {
      removeToast();
    }
    await showSuccess('下载成功');
    screen.goBack();
  };
}
