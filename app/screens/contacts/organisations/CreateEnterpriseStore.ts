import { action, observable } from 'mobx';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { sendAndClose } from '../../../navigation/sendAndClose';
import {
  AddressBookApi,
  type AddressBookTenant,
  type Constants,
  type Option,
  type Region,
} from '../../../services/contacts/AddressBookApi';
import { says } from '../../../services/http/says';
import { SentOnce } from '../../../services/http/SentOnce';
import { announceUserEnvChanged, UserEnvChangedType } from '../../../services/session/userEnvChanged';
import { LazyRequest } from '../../../ui/loading/attempt';
import { type Enterprise, EnterpriseApi } from '../api';

const founding = () =>
  new SentOnce<Enterprise, AddressBookTenant>({
    submit: EnterpriseApi.createEnterprise,
    list: AddressBookApi.getAllTenants,
    isSame: (tenant, { name }) => says(tenant, { name }),
  });

export class CreateEnterpriseStore implements FormPageStore {
  readonly form = new FormObject();
  private readonly founding = founding();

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
    const tell = () => announceUserEnvChanged(UserEnvChangedType.org);
    await sendAndClose({
      working: '创建中...',
      send: ({ goBack }) =>
        this.founding.send(enterprise, () => {
          tell();
          goBack();
        }),
      done: '创建成功',
      tell,
    });
  };

  @action private show(sizes: Constants['tenantSize'], area: Region[]) {
    this.tenantSizeArr = sizes.map(({ key, value }) => ({ label: value, value: key }));
    this.areaArr = area;
  }
}
