import type { CardHoursStore, EnteredCard } from './CardHoursStore';
import { FactRow } from './FactRow';
import { isOfClass } from './hours';
import { HoursStepper } from './HoursStepper';

interface HoursRowProps<Card extends EnteredCard> {
  store: CardHoursStore<Card>;
  index: number;
  /** "退费" or "转课". */
  verb: string;
  color: string;
  /** Whether the screen is still in front. If another one covers it, hours are rounded without a toast. */
  isInFront: () => boolean;
}

/** The row in which the user enters how many hours leave a card. Those of a class are fixed. */
export function HoursRow<Card extends EnteredCard>({ store, index, verb, color, isInFront }: HoursRowProps<Card>) {
  const card = store.cards[index];
  const { name, stepper, consumeUnit } = card;
  return (
    <FactRow label={`${verb}课时（课时）`} color={color}>
      {isOfClass(card) ? (
        `${stepper}`
      ) : (
        <HoursStepper
          label={`${name}${verb}课时`}
          min={0}
          max={store.mostOf(card)}
          step={consumeUnit || 1}
          value={stepper || ''}
          onChangeText={(typed) => store.onStepperChange(typed, index)}
          onEndEditing={(typed) => store.emitPeriod(typed, index, isInFront())}
        />
      )}
    </FactRow>
  );
}
