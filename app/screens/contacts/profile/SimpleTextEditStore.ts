import { action, observable } from 'mobx';
import type { FormObject } from '../../../forms/FormObject';
import { screenInFront } from '../../../navigation/NavigationService';
import type { SimpleTextEdit } from './SimpleTextEditScreen';

export class SimpleTextEditStore {
  form: FormObject | null = null;

  @observable accessor showError = false;

  constructor(private readonly callBack: SimpleTextEdit['callBack']) {}

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  onSave = () =>
    this.form!.validateFields((errors, { text }) => {
      if (errors) this.setShowError();
      else void this.save(text);
    });

  private async save(text: string) {
    const screen = screenInFront();
    if (await this.callBack(text)) screen.goBack();
  }

  @action private setShowError() {
    this.showError = true;
  }
}
