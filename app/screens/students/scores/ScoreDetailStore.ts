import { action, computed, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { newestOnly } from '../../../services/newestOnly';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { ModalAlert } from '../../../ui/ModalAlert';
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
  @observable.ref accessor scoreInfo: ScoreRecord | undefined;
  /** Place of the picture that is looked at, or -1. */
  @observable accessor currentIndex = -1;
  private readonly begin = newestOnly();

  constructor(
    private readonly id: string,
    readonly book: ScoreBook,
  ) {}

  @computed get previewImages() {
    return (this.scoreInfo?.images ?? []).map((url) => ({ url }));
  }

  load = () => {
    const isNewest = this.begin();
    return attempt(this.book.loadingText, async () => {
      const score = await this.book.getScoreDetail(this.id);
      if (isNewest()) this.setScoreInfo(score);
    });
  };

  @action private setScoreInfo(score: ScoreRecord) {
    this.scoreInfo = score;
  }

  @action.bound setCurrentIndex(index: number) {
    this.currentIndex = index;
  }

  askToDelete = () => {
    // A notice can open a chat while the question is shown, and the chat must stay open.
    const { goBack } = screenInFront();
    ModalAlert({ title: this.book.question, onPress: () => void this.delete(goBack) });
  };

  private async delete(goBack: () => void) {
    if (!(await attempt('提交中...', () => this.book.deleteScore(this.id)))) return;
    await showSuccess('删除成功');
    emitAppEvent(this.book.event);
    goBack();
  }
}
