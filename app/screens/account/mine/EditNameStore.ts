import { action, observable } from 'mobx';
import { goBack } from '../../../navigation/NavigationService';
import { RegExp } from '../../../services/utils';
import { saveIdentity } from './profile';

export class EditNameStore {
  @observable accessor errorTip = '';
  private text = '';

  @action.bound setText(text: string) {
    this.text = text;
    if (!text) this.errorTip = '姓名不能为空';
    else this.errorTip = RegExp.username.test(text) ? '' : '姓名格式不正确';
  }

  /** Returns to the profile at once, while the name is being saved. */
  onSave = () => {
    if (!RegExp.username.test(this.text)) return;
    void saveIdentity({ name: this.text });
    goBack();
  };
}
