import { action, observable } from 'mobx';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { AddressBookApi, type Constants, type Option, type Region } from '../../../services/contacts/AddressBookApi';
import { announceUserEnvChanged, UserEnvChangedType } from '../../../services/session/userEnvChanged';
import { LazyRequest } from '../../../ui/loading/attempt';
import { EnterpriseApi } from '../api';

export class CreateEnterpriseStore implements FormPageStore {
  readonly form = new FormObject();

  @observable.ref accessor tenantSizeArr: Option[] = [];
  @observable.ref accessor areaArr: Region[] = [];

  initData = () =>
    LazyRequest(async () => {
      this.show(...(await Promise.all([AddressBookApi.getConst('tenantSize'), AddressBookApi.getConst('area')])));
    }, '数据加载中...');

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return;
    const [province, city, prefecture] = values.area ?? [];
    const enterprise = { name: values.enterpriseName, size: values.staffSize?.[0], province, city, prefecture };
    await sendAndClose({
      working: '创建中...',
      send: () => EnterpriseApi.createEnterprise(enterprise),
      once: { subject: 'institution' },
      done: '创建成功',
      tell: () => announceUserEnvChanged(UserEnvChangedType.org),
    });
  };

  @action private show(sizes: Constants['tenantSize'], area: Region[]) {
    this.tenantSizeArr = sizes.map(({ key, value }) => ({ label: value, value: key }));
    this.areaArr = area;
  }
}
