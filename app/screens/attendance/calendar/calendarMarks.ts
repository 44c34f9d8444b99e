import { BeOut, type CardDate } from '../records';

export interface DayMark {
  selected?: boolean;
  /** It has a dot. */
  marked: boolean;
  dotColor?: string;
  /** What a screen reader says after the date. Without it the calendar would say something in English. */
  accessibilityLabel: string;
}

const DotColType = ['#ffffff', '#17AAFF', '#F5A623', '#5FC329', '#FF3F56'];

const [NONE, BLUE, ORANGE, GREEN, RED] = DotColType.keys();

function colorType({ cardTypeList = [], beOut }: CardDate, isSelected: boolean) {
  const [first] = cardTypeList;
  if (isSelected) return first ? ORANGE : BLUE;
  if (!first || first === 'rest') return NONE;
  if (first === 'absenteeism') return RED;
  if (first !== 'normal') return ORANGE;
  if (beOut === BeOut.allField) return GREEN;
  return beOut ? ORANGE : BLUE;
}

/** The dot of a day; the day on which the calendar was opened has one of its own. */
export function dotOf(day: CardDate, isSelected: boolean) {
  const color = colorType(day, isSelected);
  return { marked: color !== NONE, dotColor: DotColType[color] };
}
