/** What the form gives to a row of a host's own that says it is one. */
export interface CustomField<Value> {
  id: string;
  value?: Value;
  onChange?: (value?: Value) => void;
  /** No line under the row. */
  last?: boolean;
}
