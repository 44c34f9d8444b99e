import { observer } from 'mobx-react';
import { FormPage, Input, required, VkSelect } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RegExp } from '../../../services/utils/RegExp';
import { RouteSelectField } from '../../../ui/rows/RouteSelectField';
import { channelRow, escortRow, purposeRow } from '../forms/rows';
import { AddVisitStore } from './AddVisitStore';
import { childRows } from './childRows';

const nameRules = [...required('请输入家长'), { pattern: RegExp.username, message: '请输入正确的姓名' }];
const phoneRules = [...required('请输入联系方式'), { pattern: RegExp.phone, message: '请输入正确的联系方式' }];

/** Registers a parent who has come without an appointment. */
@observer
export class AddVisitScreen extends BaseScreen {
  store = new AddVisitStore();

  componentDidMount() {
    void this.store.load();
  }

  render() {
    const { store } = this;
    return (
      <FormPage store={store}>
        <Input id="pubFamilyName" label="家长" placeholder="请输入" maxLength={10} required rules={nameRules} />
        <Input
          id="phone"
          label="联系方式"
          placeholder="请输入"
          keyboardType="phone-pad"
          required
          rules={phoneRules}
          onChange={(phone) => void store.checkPhone(phone)}
        />
        {store.infoSourceShow && (
          <VkSelect
            id="intoFrom"
            label="信息来源"
            placeholder="请选择"
            options={store.sources.data}
            onNoOptions={store.sources.load}
            required
            rules={required('信息来源为必选项')}
          />
        )}
        {childRows(store.grades)}
        {channelRow()}
        <RouteSelectField
          id="inviterId"
          label="邀约人员"
          placeholder="请选择"
          page="ContactSelectorScreen"
          pageProps={{ limitNum: 1, title: '是否确定选择', isFormGoPage: true }}
        />
        {escortRow()}
        {purposeRow(store)}
      </FormPage>
    );
  }
}
