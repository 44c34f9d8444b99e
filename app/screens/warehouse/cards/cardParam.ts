import dayjs from 'dayjs';

export enum ValueType {
  TIME = 'time',
  DATE = 'date',
  PRICE = 'price',
}

interface CardValue {
  key?: string;
  value?: string | number | null;
  valueType?: ValueType;
}

export interface CardRow extends CardValue {
  key: string;
  /** The row takes a whole line. By default two rows share one. */
  isSingleLine?: boolean;
  valueColor?: string;
}

/** What a card shows. */
export interface CardParam {
  /** Title and subtitle stand in a coloured band above the rows; without both there is no band. */
  title?: CardValue & { showIcon?: boolean };
  subtitle?: CardValue;
  data: CardRow[];
}

/** Fen in yuan, as cards show them. */
export const formatPrice = (fen?: CardValue['value']) => `${(Number(fen ?? 0) / 100).toFixed(2)}元`;

/** The date library would read a missing date as now. */
const formatWith = (pattern: string) => (value?: CardValue['value']) => {
  const text = String(value ?? '');
  return text && dayjs(value).isValid() ? dayjs(value).format(pattern) : text;
};

export const formatTime = formatWith('YYYY/MM/DD HH:mm');
const formatDate = formatWith('YYYY/MM/DD');

const formatters = { [ValueType.TIME]: formatTime, [ValueType.DATE]: formatDate, [ValueType.PRICE]: formatPrice };

export const textOf = ({ value, valueType }: CardValue) => (valueType ? formatters[valueType](value) : String(value ?? ''));

const isEmpty = (part?: CardValue) => part?.value == null || part.value === '';

export const hasBand = ({ title, subtitle }: CardParam) => !isEmpty(title) || !isEmpty(subtitle);

export const BAND_HEIGHT = 33;
export const CARD_GAP = 15;

const LINE = 25;
const ROUND_ROWS = 10 + 13 + 17;

/** The height of a card with the gap above it. A list needs it before it draws the card. */
export function getCardHeight(card: CardParam) {
  let rows = 0;
  card.data.forEach(({ isSingleLine }, index) => {
    const isAlone = rows % 1 !== 0;
    if (isSingleLine) rows += isAlone ? 1.5 * LINE : LINE;
    else rows += index === card.data.length - 1 ? LINE : LINE / 2;
  });
  return ROUND_ROWS + rows + CARD_GAP + (hasBand(card) ? BAND_HEIGHT : 0);
}
