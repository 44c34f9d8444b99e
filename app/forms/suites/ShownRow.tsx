import { FieldRow, PickRow } from '../rows';

interface ShownRowProps {
  label: string;
  text?: string;
  last?: boolean;
}

/** A row of a suite that nobody fills in. */
export const ShownRow = ({ last, ...row }: ShownRowProps) => (
  <FieldRow last={last}>
    <PickRow {...row} />
  </FieldRow>
);
