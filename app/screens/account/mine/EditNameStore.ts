import { action, observable } from 'mobx';
import { goBack } from '../../../navigation/NavigationService';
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

  /** Returns to the profile at once, while the name is being saved. */
  onSave = () => {
    const name = this.text.trim();
    if (!RegExp.username.test(name)) return;
    void saveIdentity({ name });
    goBack();
  };
}
