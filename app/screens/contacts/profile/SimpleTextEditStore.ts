import { action, observable } from 'mobx';
import type { FormObject } from '../../../forms/FormObject';
import { goBack } from '../../../navigation/NavigationService';

export class SimpleTextEditStore {
  form: FormObject | null = null;

  @observable accessor showError = false;

  constructor(private readonly callBack: (text: string) => void) {}

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  onSave = () =>
    this.form!.validateFields((errors, { text }) => {
      if (errors) return this.setShowError();
      this.callBack(text);
      goBack();
    });

  @action private setShowError() {
    this.showError = true;
  }
}
