import { List } from '@ant-design/react-native';
import { ScrollView } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';

const rows = [
  ['修改手机号', 'ChangePhoneScreen'],
  ['修改密码', 'ChangePasswordScreen'],
  ['关于塔弗罗·云app', 'AboutAppScreen'],
] as const;

export class MySettingScreen extends BaseScreen {
  render() {
    return (
      <ScrollView>
        <List>
          {rows.map(([title, route]) => (
            <List.Item key={route} wrap arrow="horizontal" onPress={() => navigate(route)}>
              {title}
            </List.Item>
          ))}
        </List>
      </ScrollView>
    );
  }
}
