import { action, observable } from 'mobx';
import { UNNAMED_FILE } from '../../../im/chatModel';
import { downloadApart } from '../../../native/download';
import { keepFile } from '../../../native/keepFile';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { ToldAlready } from '../../../services/http/refusal';

/** A file of a chat. */
export interface FileMessage {
  url?: string;
  fileName?: string;
  size?: number;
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
  readonly url: string;

  constructor({ fileName, url = '' }: FileMessage) {
    this.fileName = plainName(fileName);
    this.url = url;
  }

  get canPreview() {
    return PREVIEWED.includes(this.url.split('.').pop()!);
  }

  @action.bound preview() {
    this.docStatus = true;
  }

  @action.bound closePreivew() {
    this.docStatus = false;
  }

  downloadFile = () =>
    sendAndClose({
      working: '下载中',
      send: async () => {
        const { fileName, url } = this;
        if (!(await keepFile(await downloadApart(url, fileName), fileName))) throw new ToldAlready();
      },
      done: '下载成功',
    });
}
