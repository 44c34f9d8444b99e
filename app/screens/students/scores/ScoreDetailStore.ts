import { action, computed, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { RecordStore } from '../../../ui/loading/RecordStore';
import type { ScoreRecord } from './ScoreRecord';

/** How a score book reads and deletes one of its scores. */
export interface ScoreBook {
  getScoreDetail: (id: string) => Promise<ScoreRecord>;
  deleteScore: (id: string) => Promise<unknown>;
  event: 'ScoreListShouldRefresh' | 'MyStuScoreListRefresh';
  loadingText: string;
  question: string;
  /** Stands for the score of an absent student. */
  absentScore: string;
}

export class ScoreDetailStore {
  readonly scoreInfo: RecordStore<ScoreRecord>;
  /** Place of the picture that is looked at, or -1. */
  @observable accessor currentIndex = -1;

  constructor(
    private readonly id: string,
    readonly book: ScoreBook,
  ) {
    this.scoreInfo = new RecordStore(book.loadingText, () => this.read());
  }

  @computed get previewImages() {
    return (this.scoreInfo.data?.images ?? []).map((url) => ({ url }));
  }

  @action.bound setCurrentIndex(index: number) {
    this.currentIndex = index;
  }

  /** If a colleague has deleted the score, the list below loads again, too. */
  private async read() {
    try {
      return await this.book.getScoreDetail(this.id);
    } catch (error) {
      this.tell();
      throw error;
    }
  }

  private tell = () => emitAppEvent(this.book.event);

  askToDelete = () => {
    // A notice can open a chat while the question is shown, and the chat must stay open.
    const { goBack } = screenInFront();
    ModalAlert({ title: this.book.question, onPress: () => void this.delete(goBack) });
  };

  private async delete(close: () => void) {
    const send = () => this.book.deleteScore(this.id);
    await sendAndClose({ working: '提交中...', send, done: '删除成功', tell: this.tell, close });
  }
}
