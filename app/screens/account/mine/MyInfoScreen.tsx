import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AvatarCropper } from '../../../ui/pictures/AvatarPhoto';
import { AvatarView } from '../../../ui/views/AvatarView';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { GenderRow } from './GenderRow';
import { MineUserStore } from './MineUserStore';
import { MyInfoStore } from './MyInfoStore';

@observer
export class MyInfoScreen extends BaseScreen {
  store = new MyInfoStore();

  render() {
    const { store } = this;
    const { userData, isLoaded } = MineUserStore;
    const { avatar, name, phone, email } = userData;
    return (
      <ScrollView>
        <List>
          <List.Item
            arrow="horizontal"
            disabled={!isLoaded}
            onPress={store.photo.choose}
            extra={<AvatarView uri={avatar} name={name} size={37} />}
          >
            头像
          </List.Item>
          <GreySpacer />
          <List.Item arrow="horizontal" disabled={!isLoaded} onPress={store.openName} extra={name}>
            姓名
          </List.Item>
          <List.Item arrow="horizontal" disabled={!isLoaded} onPress={store.openPhone} extra={phone}>
            手机
          </List.Item>
          <GenderRow value={store.gender} disabled={!isLoaded} onChange={store.onChangeGender} />
          <List.Item arrow="horizontal" disabled={!isLoaded} onPress={store.openEmail} extra={email}>
            邮箱
          </List.Item>
        </List>
        <AvatarCropper avatar={store.photo} />
      </ScrollView>
    );
  }
}
