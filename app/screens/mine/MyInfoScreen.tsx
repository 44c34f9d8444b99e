import { List, Picker } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView } from 'react-native';
import { BaseScreen } from '../../navigation/BaseScreen';
import { PhotoCropper } from '../../ui/pictures/PhotoCropper';
import { AvatarView } from '../../ui/views/AvatarView';
import { GreySpacer } from '../../ui/views/GreySpacer';
import { MineUserStore } from './MineUserStore';
import { MyInfoStore } from './MyInfoStore';

const GENDERS = [
  { label: '男', value: '1' },
  { label: '女', value: '0' },
];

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
            onPress={store.onPressAvatar}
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
          <Picker data={GENDERS} cols={1} value={store.gender} disabled={!isLoaded} onOk={store.onChangeGender}>
            <List.Item arrow="horizontal">性别</List.Item>
          </Picker>
          <List.Item arrow="horizontal" disabled={!isLoaded} onPress={store.openEmail} extra={email}>
            邮箱
          </List.Item>
        </List>
        {store.photo && <PhotoCropper photo={store.photo} onCancel={() => store.setPhoto()} onChoose={store.onCropped} />}
      </ScrollView>
    );
  }
}
