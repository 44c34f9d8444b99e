import { observable, runInAction } from 'mobx';

type Remarks = { id: string; remark: string }[] | undefined;

declare global {
  /** The names that the user has given to other people. */
  var remarksList: Remarks;
}

const remarks = observable.box<Remarks>(undefined, { deep: false });

// Whatever shows somebody's name follows a new remark.
Object.defineProperty(globalThis, 'remarksList', {
  configurable: true,
  get: () => remarks.get(),
  set: (list: Remarks) => runInAction(() => remarks.set(list)),
});
