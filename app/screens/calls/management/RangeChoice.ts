import { rangeText } from './CallFilterStore';

type Range = [string, string];

export interface RangeParams {
  /** From and to. */
  value?: Range;
  /** Gets nothing when neither end was chosen. */
  callback: (range: Range | undefined, text: string) => void;
}

/** A range that is being chosen; either end may stay open. */
export class RangeChoice {
  private range: Range;

  constructor(private readonly params: RangeParams) {
    this.range = params.value ?? ['', ''];
  }

  setStart = (start: string) => {
    this.range = [start, this.range[1]];
  };

  setEnd = (end: string) => {
    this.range = [this.range[0], end];
  };

  confirm = () => {
    const range = this.range.some(Boolean) ? this.range : undefined;
    this.params.callback(range, rangeText(range) ?? '');
  };
}
