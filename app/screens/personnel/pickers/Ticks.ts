import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { handBack } from '../../../navigation/sendAndClose';
import type { Named } from '../api';
import type { PickerParams } from './PickerParams';

/** The ids that are ticked in a picker, and the way back with them. */
export class Ticks {
  private readonly ids = observable.set<string>();
  private readonly screen = screenInFront();

  constructor(
    private readonly callBack: PickerParams['callBack'] | undefined,
    initial: string[] = [],
  ) {
    this.ids.replace(initial);
  }

  has = ({ id }: Named) => this.ids.has(id);

  toggle = action(({ id }: Named) => {
    if (!this.ids.delete(id)) this.ids.add(id);
  });

  /** Hands back what is ticked of these. */
  confirm<Entry extends Named>(entries: Entry[]) {
    handBack(this.screen, () => this.callBack?.(entries.filter(this.has)));
  }
}
