import { Animated, type LayoutChangeEvent, type ScrollView } from 'react-native';

interface Span {
  left: number;
  width: number;
}

const NOTHING: Span = { left: 0, width: 0 };

const between = (from: number, to: number, fraction: number) => from + (to - from) * fraction;

/** Moves the underline and the row of tabs along with the pages, without rendering the bar again. */
export class TabFollower {
  readonly left = new Animated.Value(0);
  readonly width = new Animated.Value(0);
  row: ScrollView | null = null;
  private readonly tabs: Span[] = [];
  private barWidth = 0;
  private rowWidth = 0;

  /** The place of the pages; a fraction means between two pages. */
  constructor(
    private readonly count: number,
    private position: number,
  ) {}

  moveTo = ({ value }: { value: number }) => {
    this.position = value;
    this.follow();
  };

  measureTab =
    (index: number) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      this.tabs[index] = { left: layout.x, width: layout.width };
      this.follow();
    };

  onBarLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    this.barWidth = layout.width;
    this.follow();
  };

  onRowLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    this.rowWidth = layout.width;
    this.follow();
  };

  /** How much of the row does not fit into the bar. */
  get overflow() {
    return this.rowWidth - this.barWidth;
  }

  private follow() {
    const index = Math.floor(this.position);
    const fraction = this.position - index;
    const last = index === this.count - 1;
    const tab = this.tabs[index];
    const next = last ? NOTHING : this.tabs[index + 1];
    if (this.position < 0 || this.position > this.count - 1 || !tab || !next || !this.barWidth || !this.rowWidth) return;

    const left = last ? tab.left : between(tab.left, next.left, fraction);
    const right = last ? tab.left + tab.width : between(tab.left + tab.width, next.left + next.width, fraction);
    this.left.setValue(left);
    this.width.setValue(right - left);

    const middle = tab.left + fraction * tab.width + between(tab.width, next.width, fraction) / 2;
    const x = Math.min(middle - this.barWidth / 2, this.overflow);
    this.row?.scrollTo({ x: Math.max(x, 0), animated: false });
  }
}
