import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView } from 'react-native';
import DynamicForm, { Textarea, VkSelect } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { TransferReasonStore } from './partingStores';
import { submitStyle } from './submitStyle';

/** Why parents are handed to a colleague. */
@observer
export class ParentDetailTransferReasonScreen extends BaseScreen<{ ids: string[]; userId: string }> {
  store = new TransferReasonStore(this.params.ids!, this.params.userId!);

  render() {
    const { onFormRef, reasonList, askForReasons, submit } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <DynamicForm ref={onFormRef} asksToLeave>
          <VkSelect id="reason" label="转让原因" placeholder="请选择" options={reasonList} onNoOptions={askForReasons} />
          <Textarea id="mark" label="备注" placeholder="请输入" count={200} last />
        </DynamicForm>
        <Button type="primary" style={submitStyle} onPress={submit}>
          提交
        </Button>
      </ScrollView>
    );
  }
}
