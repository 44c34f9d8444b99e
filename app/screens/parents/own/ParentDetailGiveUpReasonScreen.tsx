import { observer } from 'mobx-react';
import { FormPage, Textarea, VkSelect } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RadioGroupField } from '../../../ui/rows/RadioGroupField';
import { GiveUpReasonStore } from './partingStores';

const validities = [
  { label: '有效', value: true },
  { label: '无效', value: false },
];

/** Why parents are given up. */
@observer
export class ParentDetailGiveUpReasonScreen extends BaseScreen<{ ids: string[] }> {
  store = new GiveUpReasonStore(this.params.ids);

  render() {
    const { reasonList, reasonRules, explainMissingReasons, phoneValid, setPhoneValid } = this.store;
    return (
      <FormPage store={this.store}>
        <RadioGroupField title="联系方式是否有效" required data={validities} value={phoneValid} onChange={setPhoneValid} />
        {phoneValid && (
          <VkSelect
            id="reason"
            label="放弃原因"
            placeholder="请选择"
            required
            options={reasonList.data}
            onNoOptions={explainMissingReasons}
            rules={reasonRules}
          />
        )}
        <Textarea id="mark" label="备注" placeholder="请输入" last />
      </FormPage>
    );
  }
}
