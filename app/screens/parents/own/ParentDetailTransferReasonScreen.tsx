import { observer } from 'mobx-react';
import { FormPage, Textarea, VkSelect } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { TransferReasonStore } from './partingStores';

/** Why parents are handed to a colleague. */
@observer
export class ParentDetailTransferReasonScreen extends BaseScreen<{ ids: string[]; userId: string }> {
  store = new TransferReasonStore(this.params.ids, this.params.userId);

  render() {
    const { data, load } = this.store.reasonList;
    return (
      <FormPage store={this.store}>
        <VkSelect id="reason" label="转让原因" placeholder="请选择" options={data} onNoOptions={load} />
        <Textarea id="mark" label="备注" placeholder="请输入" count={200} last />
      </FormPage>
    );
  }
}
