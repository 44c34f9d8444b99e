import { ScrollView } from 'react-native';
import DynamicForm, { Input } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { SubmitButton } from '../../../ui/views/SubmitButton';
import { CompleteInfoStore, type OrderStudent } from './CompleteInfoStore';

/** Shows once more whom the order is for. */
export class CompleteInfoScreen extends BaseScreen<OrderStudent> {
  store = new CompleteInfoStore(this.params);

  componentDidMount() {
    void this.store.initData();
  }

  render() {
    const { name, gender, grade } = this.params;
    const row = { required: true, editable: false, textAlign: 'right' } as const;
    return (
      <ScrollView>
        <DynamicForm noBorder>
          <Input id="name" label="姓名" placeholder="请输入真实姓名" initialValue={name} {...row} />
          <Input id="gender" label="性别" initialValue={gender === 1 ? '男' : '女'} {...row} />
          <Input id="grade" label="年级" placeholder="请输入真实年级" initialValue={grade} {...row} last />
        </DynamicForm>
        <SubmitButton title="确定" onPress={this.store.onConfirm} />
      </ScrollView>
    );
  }
}
