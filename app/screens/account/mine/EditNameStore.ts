import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { RegExp } from '../../../services/utils';
import { saveIdentity } from './profile';

export class EditNameStore {
  @observable accessor errorTip = '';
  private text = '';

  @action.bound setText(text: string) {
    this.text = text;
    if (!text.trim()) this.errorTip = '姓名不能为空';
    else this.errorTip = RegExp.username.test(text.trim()) ? '' : '姓名格式不正确';
  }

  onSave = async () => {
    const name = this.text.trim();
    if (!RegExp.username.test(name)) return;
    const screen = screenInFront();
    if (await saveIdentity({ name })) screen.goBack();
  };
}
