import Big from 'big.js';

const Decimal = Big();
Decimal.DP = 30;

const SIGNIFICANT = 16;

class DivisionByZero extends Error {}

/** Calculates an expression of numbers, the four operations and brackets. It is no `eval`, because people type parts of the expression. */
class Reader {
  private readonly tokens: string[];
  private place = 0;

  constructor(text: string) {
    this.tokens = text.match(/(\d+\.?\d*|\.\d+)(e[+-]?\d+)?|\S/gi) ?? [];
  }

  private take(...wanted: string[]) {
    return wanted.includes(this.tokens[this.place]) ? this.tokens[this.place++] : undefined;
  }

  private factor(): Big {
    const sign = this.take('+', '-');
    if (sign) return sign === '-' ? this.factor().neg() : this.factor();
    if (!this.take('(')) return new Decimal(this.tokens[this.place++]);
    const inner = this.sum();
    if (!this.take(')')) throw new SyntaxError('A bracket stays open');
    return inner;
  }

  private product() {
    let result = this.factor();
    for (let sign = this.take('*', '/'); sign; sign = this.take('*', '/')) {
      const factor = this.factor();
      if (sign === '/' && factor.eq(0)) throw new DivisionByZero();
      result = sign === '*' ? result.times(factor) : result.div(factor);
    }
    return result;
  }

  private sum() {
    let result = this.product();
    for (let sign = this.take('+', '-'); sign; sign = this.take('+', '-'))
      result = sign === '+' ? result.plus(this.product()) : result.minus(this.product());
    return result;
  }

  all() {
    const result = this.sum();
    if (this.place < this.tokens.length) throw new SyntaxError(`Unexpected ${this.tokens[this.place]}`);
    return result;
  }
}

/** The value of an expression: an empty text where it divides by zero, nothing where it cannot be read. */
export function calculate(expression: string) {
  try {
    return Number(new Reader(expression).all().toPrecision(SIGNIFICANT));
  } catch (error) {
    return error instanceof DivisionByZero ? '' : undefined;
  }
}
