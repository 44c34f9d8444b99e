import { action, observable } from 'mobx';

/** What a filter screen is opened with. */
export interface FilterParams<Filter> {
  /** The list's present filter. */
  filter: Filter;
  callBack: (filter: Filter) => void;
}

interface Tag {
  id: any;
}

/**
 * The choices of a filter screen, which its list hears of at "确定". `one`, `many`, `days` and `numbers` tie a control of
 * the kit to its fields: `<TagsView {...store.many('grades')} … />`.
 */
export class FilterStore<Filter extends object> {
  @observable.ref accessor values: Filter;

  constructor(
    filter: Filter | undefined,
    private readonly onConfirm: (filter: Filter) => void,
    /** What "重置" leaves. */
    private readonly cleared = {} as Filter,
  ) {
    this.values = filter ?? cleared;
  }

  @action.bound change(patch: Partial<Filter>) {
    this.values = { ...this.values, ...patch };
  }

  @action.bound reset() {
    this.values = this.cleared;
  }

  /** A subclass that finds something wrong says so, and answers false: the screen stays. */
  confirm(): boolean {
    this.onConfirm(this.values);
    return true;
  }

  /** A `TagsView` of which one tag is chosen at most. */
  one = (field: keyof Filter) => ({
    initialValue: this.values[field] as any,
    onChangeValue: ([chosen]: Tag[]) => this.set(field, chosen?.id),
  });

  /** A `TagsView` of which several tags can be chosen. */
  many = (field: keyof Filter) => ({
    multiple: true,
    initialValue: this.values[field] as any,
    onChangeValue: (chosen: Tag[]) =>
      this.set(
        field,
        chosen.map(({ id }) => id),
      ),
  });

  /** A `TimeView`. The list asks for whole days with `startOfDay` and `endOfDay`. */
  days = (start: keyof Filter, end: keyof Filter) => ({
    initialStartTime: this.values[start] as any,
    initialEndTime: this.values[end] as any,
    onChangeStartDate: (date: Date) => this.set(start, date),
    onChangeEndDate: (date: Date) => this.set(end, date),
  });

  /** An `InputView`. */
  numbers = (low: keyof Filter, high: keyof Filter) => ({
    initialStartValue: this.values[low] as any,
    initialEndValue: this.values[high] as any,
    onChangeStartValue: (text: string) => this.set(low, text),
    onChangeEndValue: (text: string) => this.set(high, text),
  });

  private set(field: keyof Filter, value: unknown) {
    this.change({ [field]: value } as Partial<Filter>);
  }
}
