import { action, observable } from 'mobx';
import { notice } from '../../services/notices/notice';
import type { TagChoice } from './TagChoice';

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
 * The choices on a filter screen. "确定" hands them to the list. `one`, `many`, `days` and `numbers` give the props that connect a control to
 * a field: `<TagsView {...store.many('grades')} … />`.
 */
export class FilterStore<Filter extends object> {
  /** For a filter that offers tags. */
  readonly choice?: TagChoice;
  @observable.ref accessor values: Filter;
  /** The fields between which numbers lie. */
  private readonly ranges = new Map<keyof Filter, keyof Filter>();

  constructor(
    filter: Filter | undefined,
    private readonly onConfirm: (filter: Filter) => void,
    /** The values that "重置" sets. */
    private readonly cleared = {} as Filter,
  ) {
    this.values = filter ?? cleared;
  }

  @action.bound change(patch: Partial<Filter>) {
    this.values = { ...this.values, ...patch };
  }

  @action.bound reset() {
    this.values = this.cleared;
    this.choice?.clearSelection();
  }

  /** Hands the choices over. A subclass can refuse by telling the user what is wrong and returning false; the screen then stays open. */
  confirm(): boolean {
    const { values } = this;
    const isReversed = [...this.ranges].some(([low, high]) => values[low] && values[high] && Number(values[low]) > Number(values[high]));
    if (isReversed) {
      notice.text('最小值不能大于最大值');
      return false;
    }
    this.onConfirm(this.values);
    return true;
  }

  /** Props of a `TagsView` in which at most one tag is chosen. */
  one = (field: keyof Filter) => ({
    initialValue: this.values[field] as any,
    onChangeValue: ([chosen]: Tag[]) => this.set(field, chosen?.id),
  });

  /** Props of a `TagsView` in which several tags can be chosen. */
  many = (field: keyof Filter) => ({
    multiple: true,
    initialValue: this.values[field] as any,
    onChangeValue: (chosen: Tag[]) =>
      this.set(
        field,
        chosen.map(({ id }) => id),
      ),
  });

  /** Props of a `TimeView`, which gives the first moment of the first day and the last one of the last. */
  days = (start: keyof Filter, end: keyof Filter) => ({
    initialStartTime: this.values[start] as any,
    initialEndTime: this.values[end] as any,
    onChangeStartDate: (date: Date) => this.set(start, date),
    onChangeEndDate: (date: Date) => this.set(end, date),
  });

  /** Props of an `InputView`. */
  numbers = (low: keyof Filter, high: keyof Filter) => {
    this.ranges.set(low, high);
    return {
      initialStartValue: this.values[low] as any,
      initialEndValue: this.values[high] as any,
      onChangeStartValue: (text: string) => this.set(low, text),
      onChangeEndValue: (text: string) => this.set(high, text),
    };
  };

  private set(field: keyof Filter, value: unknown) {
    this.change({ [field]: value } as Partial<Filter>);
  }
}
