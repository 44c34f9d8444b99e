import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { handBack } from '../../../navigation/sendAndClose';
import { pageOf } from '../../../services/http/pageReply';
import { ListStore } from '../../../ui/paging';

/** Everything that can be chosen for a row of a form, searched by name. It comes in one reply. A search may hide what is chosen. */
export abstract class PickerStore<Row extends { id: string }> extends ListStore<Row> {
  protected readonly toast = '加载中...';
  protected readonly pageSize = Number.MAX_SAFE_INTEGER;
  private readonly screen = screenInFront();
  @observable.ref accessor selected: Row | undefined;

  protected abstract find(text: string): Promise<Row[]>;

  protected readonly fetch = async ({ text }: { text: string }) => pageOf({ data: await this.find(text) });

  protected request(): { text: string } {
    return { text: this.searchString };
  }

  isChosen = ({ id }: Row) => id === this.selected?.id;

  @action.bound choose(row?: Row) {
    this.selected = row;
  }

  /** If the list did not load, there was nothing to choose from: the form keeps what it has. */
  protected finish(answer: () => void) {
    handBack(this.screen, () => this.isTotalKnown && answer());
  }
}
