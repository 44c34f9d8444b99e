import { action, computed, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { newestOnly } from '../../../services/newestOnly';
import { attempt } from '../../../ui/attempt';
import type { PagedList } from '../../../ui/paging';
import type { SearchBarView } from '../../../ui/views';

/** Everything that can be chosen for a row of a form, searched by name. The choice is known by its id, wherever it stands. */
export abstract class SearchPickerStore<Row extends { id: string }> {
  /** Missing until it is loaded. */
  @observable.ref accessor data: Row[] | undefined;
  @observable accessor selectedId: string | undefined;
  @observable accessor searchString = '';
  @observable accessor isLoading = true;
  /** The text that the rows were found by. */
  @observable accessor asked = '';
  private searchBar: SearchBarView | null = null;
  private readonly begin = newestOnly();

  protected abstract find(text: string): Promise<Row[]>;

  @computed get selected() {
    return this.data?.find(({ id }) => id === this.selectedId);
  }

  /** What the list draws: the same object until the rows change. */
  @computed get sections() {
    return this.data?.length ? [{ items: this.data }] : [];
  }

  /** Rows that did not load again stay. */
  fetch = async () => {
    const isNewest = this.begin();
    const text = this.searchString;
    this.setLoading(true);
    await attempt('加载中...', async () => {
      const rows = await this.find(text);
      if (isNewest()) this.show(rows, text);
    });
    if (isNewest()) this.setLoading(false);
  };

  onRefresh = async (list: PagedList) => {
    await this.fetch();
    list.endRefresh?.();
  };

  onSearchBarRef = (searchBar: SearchBarView | null) => {
    this.searchBar = searchBar;
  };

  @action.bound onSearchChange(text: string) {
    this.searchString = text;
  }

  @action.bound onSubmit(text: string) {
    this.searchString = text;
    void this.fetch();
  }

  /** The list stays until the field is left. */
  @action.bound onCancel() {
    this.searchBar?.clearText();
    this.searchString = '';
  }

  onBlur = () => {
    if (!this.searchString && this.asked) void this.fetch();
  };

  @action.bound choose(id?: string) {
    this.selectedId = id;
  }

  /** A list that never came had nothing to choose from: what the form has stays. */
  protected handBack(answer: () => void) {
    const screen = screenInFront();
    if (this.data) answer();
    screen.goBack();
  }

  @action private setLoading(isLoading: boolean) {
    this.isLoading = isLoading;
  }

  @action private show(rows: Row[], text: string) {
    this.data = rows;
    this.asked = text;
  }
}
