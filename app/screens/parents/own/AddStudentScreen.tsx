import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { studentRows } from '../../../crm/students/studentRows';
import DynamicForm from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AvatarCropper } from '../../../ui/pictures/AvatarPhoto';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { BLUE_GRADIENT, LGButton } from '../../../ui/views/LGButton';
import { AddStudentStore } from './AddStudentStore';

@observer
export class AddStudentScreen extends BaseScreen<{ id: string }> {
  store = new AddStudentStore(this.params.id!);

  render() {
    const { onFormRef, photo, avatar, grades, hasInput, submit } = this.store;
    const picture = avatar ? { uri: avatar } : require('../../../images/stu_default_avartar.png');
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <AskToLeave when={hasInput} />
        <List>
          <List.Item arrow="horizontal" onPress={photo.choose} extra={<Image source={picture} style={styles.avatar} />}>
            头像
          </List.Item>
        </List>
        <GreySpacer />
        <DynamicForm ref={onFormRef}>{studentRows({ grades, schoolLength: 10 })}</DynamicForm>
        <LGButton colors={BLUE_GRADIENT} style={styles.submit} onPress={submit}>
          确认添加
        </LGButton>
        <AvatarCropper avatar={photo} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  avatar: { width: 37, height: 37, borderRadius: 5 },
  submit: { alignSelf: 'center', width: 308, marginVertical: 40 },
});
