import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';

/** The form of a visit or an appointment. */
export abstract class VisitFormStore implements FormPageStore {
  readonly form = new FormObject();
  /** The purpose in the words of its picker. Missing until one was picked here. */
  protected purpose?: string;

  abstract submit: () => Promise<void>;

  setPurposeInfo = (_code: number, shown: string) => {
    this.purpose = shown;
  };
}
