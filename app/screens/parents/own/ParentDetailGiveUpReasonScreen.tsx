import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView } from 'react-native';
import DynamicForm, { Textarea, VkSelect } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RadioGroupField } from '../../../ui/rows/RadioGroupField';
import { GiveUpReasonStore } from './partingStores';
import { submitStyle } from './submitStyle';

const validities = [
  { label: '有效', value: true },
  { label: '无效', value: false },
];

/** Why parents are given up. */
@observer
export class ParentDetailGiveUpReasonScreen extends BaseScreen<{ ids: string[] }> {
  store = new GiveUpReasonStore(this.params.ids!);

  render() {
    const { onFormRef, reasonList, reasonRules, explainMissingReasons, phoneValid, setPhoneValid, submit } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <RadioGroupField title="联系方式是否有效" required data={validities} value={phoneValid} onChange={setPhoneValid} />
        <DynamicForm ref={onFormRef} asksToLeave>
          {phoneValid && (
            <VkSelect
              id="reason"
              label="放弃原因"
              placeholder="请选择"
              required
              options={reasonList}
              onNoOptions={explainMissingReasons}
              rules={reasonRules}
            />
          )}
          <Textarea id="mark" label="备注" placeholder="请输入" last />
        </DynamicForm>
        <Button type="primary" style={submitStyle} onPress={submit}>
          提交
        </Button>
      </ScrollView>
    );
  }
}
