import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { Image, StyleSheet } from 'react-native';
import { studentRows } from '../../../crm/students/studentRows';
import { FormPage } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AvatarCropper } from '../../../ui/pictures/AvatarPhoto';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { type AddStudentParams, AddStudentStore } from './AddStudentStore';

const PhotoRow = observer(({ store: { photo, avatar } }: { store: AddStudentStore }) => {
  const picture = avatar.data ? { uri: avatar.data } : require('../../../images/stu_default_avartar.png');
  return (
    <List.Item arrow="horizontal" onPress={photo.choose} extra={<Image source={picture} style={styles.avatar} />}>
      头像
    </List.Item>
  );
});

@observer
export class AddStudentScreen extends BaseScreen<AddStudentParams> {
  store = new AddStudentStore(this.params);

  render() {
    const { store } = this;
    return (
      <FormPage store={store} submitText="确认添加" footer={<AvatarCropper avatar={store.photo} />}>
        <PhotoRow store={store} />
        <GreySpacer />
        {studentRows({ grades: store.grades, schoolLength: 10 })}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({ avatar: { width: 37, height: 37, borderRadius: 5 } });
