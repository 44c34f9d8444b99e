/** What `DynamicForm` passes to a custom row. */
export interface CustomField<Value> {
  id: string;
  value?: Value;
  onChange?: (value?: Value) => void;
  /** No line under the row. */
  last?: boolean;
}
