import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { EditEmailStore } from './EditEmailStore';
import { EditLine } from './EditLine';
import { MineUserStore } from './MineUserStore';

@observer
export class EditEmailScreen extends BaseScreen {
  store = new EditEmailStore();

  render() {
    const { errorTip, setEmail, onSave } = this.store;
    const { email } = MineUserStore.userData;
    return (
      <EditLine
        label="邮箱"
        initial={email}
        errorTip={errorTip}
        keyboardType="email-address"
        onChange={setEmail}
        onSave={() => void onSave()}
      />
    );
  }
}
