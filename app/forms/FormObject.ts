import { action, comparer, observable } from 'mobx';
import { isEmpty } from '../services/utils/data';
import { firstFailure, type Rule } from './rules';

export type FormValues = Record<string, any>;
export type FormErrors = Record<string, string[]>;

/** `errors` is missing when every rule passes. */
type ValidationCallback = (errors: FormErrors | undefined, values: FormValues) => void;

export interface Binding {
  initialValue?: unknown;
  rules: Rule[];
  /** With an empty list the field is checked by `validateFields` only. Without a list it is checked at each change. */
  validateTrigger?: string[];
}

/** The parts of an application that are filled in so far. The application's field gets its value only when all parts are there. */
export interface Draft {
  values(): object;
  isEdited(): boolean;
}

/** A part of a formula: a field of the form, an operator or a number. */
export type FormulaToken = { id: string } | string | number;

/** A question that a row has asked the platform, and that has no answer yet. */
interface OpenQuestion {
  settle(): Promise<void> | undefined;
}

class Field {
  /** What was entered or set; until then the field has its initial value. */
  @observable.ref accessor stored: { value: unknown } | undefined;
  /** Somebody has used its input. */
  isEntered = false;
  @observable.ref accessor initialValue: unknown;
  @observable.ref accessor errors: string[] | undefined;

  constructor(public binding: Binding) {
    this.initialValue = binding.initialValue;
  }

  get value() {
    return this.stored ? this.stored.value : this.initialValue;
  }

  get isChanged() {
    const { value, initialValue } = this;
    return this.isEntered && !(isEmpty(value) && isEmpty(initialValue)) && !comparer.structural(value, initialValue);
  }

  /** For a record that loads after its form is shown. An error such as "is missing" may be out of date then. */
  @action setInitialValue(value: unknown) {
    this.initialValue = value;
    if (this.errors) this.validate();
  }

  @action validate() {
    const message = firstFailure(this.binding.rules, this.value);
    this.errors = message === undefined ? undefined : [message];
    return this.errors;
  }
}

/** Values, rules and errors of one form, by field id. A field is there while its control is on the screen. */
export class FormObject {
  private readonly fields = observable.map<string, Field>({}, { deep: false });
  /** What the calculated fields are made of. */
  readonly formulas = observable.map<string, FormulaToken[]>({}, { deep: false });
  readonly drafts = new Map<string, { current: Draft | null }>();
  readonly questions = new Set<OpenQuestion>();

  @action bindField(id: string, binding: Binding) {
    const field = this.fields.get(id);
    if (!field) {
      this.fields.set(id, new Field(binding));
      return;
    }
    const before = field.binding.initialValue;
    field.binding = binding;
    // The same initial value again must not undo what `setFieldsInitialValue` has set since.
    if (!comparer.structural(before, binding.initialValue)) field.setInitialValue(binding.initialValue);
  }

  @action releaseField(id: string) {
    this.fields.delete(id);
  }

  /** Takes what somebody entered into a field. */
  @action enter(id: string, value: unknown) {
    const field = this.fields.get(id)!;
    field.stored = { value };
    field.isEntered = true;
    if (field.binding.validateTrigger?.length !== 0) field.validate();
  }

  /** Lets an input's `onChange` replace the value just entered. It waits, because the form stores the entered value after `onChange`. */
  correct(id: string, value: unknown) {
    setTimeout(() => this.isBound(id) && this.enter(id, value));
  }

  isBound(id: string) {
    return this.fields.has(id);
  }

  getFieldValue(id: string): any {
    return this.fields.get(id)?.value;
  }

  getFieldsValue(): FormValues {
    return Object.fromEntries([...this.fields].map(([id, field]) => [id, field.value]));
  }

  /** What somebody has changed, and only that: a colleague may have corrected the other fields of the record meanwhile. */
  getChangedValues(): FormValues {
    return Object.fromEntries([...this.fields].filter(([, field]) => field.isChanged).map(([id, field]) => [id, field.value]));
  }

  /** Whether something would be lost if the form were left now. */
  hasChanges = () =>
    [...this.fields.values()].some(({ isChanged }) => isChanged) || [...this.drafts.values()].some(({ current }) => current?.isEdited());

  /** Waits for the answers that rows still lack, and asks again where that failed. */
  settleQuestions = () => Promise.all([...this.questions].map((question) => question.settle()));

  getFieldError(id: string) {
    return this.fields.get(id)?.errors;
  }

  /** Id of the topmost field that has an error. */
  get firstWrong() {
    return [...this.fields].find(([, { errors }]) => errors)?.[0];
  }

  /** Checks nothing and calls no change handler. */
  @action setFieldsValue(values: FormValues) {
    for (const [id, value] of Object.entries(values)) {
      const field = this.fields.get(id);
      if (field) field.stored = { value };
    }
  }

  /** Fills the fields that nobody has used yet, when a record loads after its form is shown. */
  @action setFieldsInitialValue(values: FormValues) {
    for (const [id, value] of Object.entries(values)) {
      this.fields.get(id)?.setInitialValue(value);
    }
  }

  /**
   * Checks the fields named, or all of them, and shows what is wrong with each. The promise gives the values, or
   * nothing when one is wrong, or when there is no field: the form has been left, or has not loaded yet.
   */
  validateFields(ids?: string[]): Promise<FormValues | undefined>;
  validateFields(done: ValidationCallback): void;
  validateFields(ids: string[], done: ValidationCallback): void;
  validateFields(first?: string[] | ValidationCallback, second?: ValidationCallback) {
    const [ids, done] = Array.isArray(first) ? [first, second] : [[...this.fields.keys()], first];
    const errors: FormErrors = {};
    const values: FormValues = {};
    for (const id of ids) {
      const field = this.fields.get(id);
      if (!field) continue;
      values[id] = field.value;
      const messages = field.validate();
      if (messages) errors[id] = messages;
    }
    const areWrong = !this.fields.size || Object.keys(errors).length > 0;
    if (!done) return Promise.resolve(areWrong ? undefined : values);
    done(areWrong ? errors : undefined, values);
  }

  @action resetFields() {
    for (const field of this.fields.values()) {
      field.stored = undefined;
      field.isEntered = false;
      field.errors = undefined;
    }
  }
}
