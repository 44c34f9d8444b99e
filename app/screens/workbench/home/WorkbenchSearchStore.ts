import { action, computed, observable } from 'mobx';
import { FORMS_TITLE, type FunctionGroup, type Tile } from './tiles';

export interface SearchedDesk {
  routers: FunctionGroup[];
  formData: Tile[];
}

/** Searches the functions and forms that the workbench showed when the search was opened. */
export class WorkbenchSearchStore {
  @observable.ref accessor router: FunctionGroup[] = [];
  @observable.ref accessor form: Tile[] = [];

  constructor(private readonly desk: SearchedDesk) {}

  @computed get searchResult() {
    return this.router.length > 0 || this.form.length > 0;
  }

  @action.bound onSubmit(text: string) {
    const wanted = text.trim();
    const named = (tiles: Tile[]) => tiles.filter((tile) => tile.text.includes(wanted));
    this.router = this.desk.routers
      .map((group) => (group.name.includes(wanted) ? group : { ...group, children: named(group.children) }))
      .filter(({ children }) => children.length);
    this.form = FORMS_TITLE.includes(wanted) ? this.desk.formData : named(this.desk.formData);
  }

  @action.bound onCancel() {
    this.router = [];
    this.form = [];
  }
}
