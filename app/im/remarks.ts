import { observable, runInAction } from 'mobx';

type Remarks = { id: string; remark: string }[] | undefined;

declare global {
  /** The names that the user has given to other people. */
  var remarksList: Remarks;
}

const remarks = observable.box<Remarks>(undefined, { deep: false });

// Observable, so that everything that shows a person's name is drawn again when the user changes their remark.
Object.defineProperty(globalThis, 'remarksList', {
  configurable: true,
  get: () => remarks.get(),
  set: (list: Remarks) => runInAction(() => remarks.set(list)),
});
