import type { FormObject } from '../../../forms/FormObject';

/** The form of a visit or an appointment. */
export abstract class VisitFormStore {
  form: FormObject | null = null;
  /** As its picker showed it. Nothing until it was picked here. */
  protected purpose?: string;

  abstract submit: () => Promise<void>;

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  setPurposeInfo = (_code: number, shown: string) => {
    this.purpose = shown;
  };

  /** Whether leaving loses something. */
  hasInput = () => !!this.form?.hasChanges();
}
