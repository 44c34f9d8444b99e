import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AvatarCropper } from '../../../ui/pictures/AvatarPhoto';
import { AvatarView } from '../../../ui/views/AvatarView';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { Loaded } from '../../../ui/views/Loaded';
import type { UserData } from './api';
import { GenderRow } from './GenderRow';
import { MineUserStore } from './MineUserStore';
import { MyInfoStore } from './MyInfoStore';

@observer
export class MyInfoScreen extends BaseScreen {
  store = new MyInfoStore();

  renderRows = ({ avatar, name, phone, email }: UserData) => {
    const { photo, gender, openName, openPhone, openEmail, onChangeGender } = this.store;
    return (
      <ScrollView>
        <List>
          <List.Item arrow="horizontal" onPress={photo.choose} extra={<AvatarView uri={avatar} name={name} size={37} />}>
            头像
          </List.Item>
          <GreySpacer />
          <List.Item arrow="horizontal" onPress={openName} extra={name}>
            姓名
          </List.Item>
          <List.Item arrow="horizontal" onPress={openPhone} extra={phone}>
            手机
          </List.Item>
          <GenderRow value={gender} onChange={onChangeGender} />
          <List.Item arrow="horizontal" onPress={openEmail} extra={email}>
            邮箱
          </List.Item>
        </List>
        <AvatarCropper avatar={photo} />
      </ScrollView>
    );
  };

  render() {
    const { record, load } = MineUserStore;
    return (
      <Loaded data={record} load={load}>
        {this.renderRows}
      </Loaded>
    );
  }
}
