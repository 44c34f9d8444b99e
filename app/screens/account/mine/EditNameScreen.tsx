import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { EditLine } from './EditLine';
import { EditNameStore } from './EditNameStore';
import { MineUserStore } from './MineUserStore';

@observer
export class EditNameScreen extends BaseScreen {
  store = new EditNameStore();

  render() {
    const { errorTip, setText, onSave } = this.store;
    return <EditLine label="姓名" initial={MineUserStore.userData.name} errorTip={errorTip} onChange={setText} onSave={onSave} />;
  }
}
