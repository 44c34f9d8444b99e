import { action, observable } from 'mobx';
import type { FormObject, FormValues } from '../../../forms/FormObject';
import { screenInFront } from '../../../navigation/NavigationService';
import { AddressBookApi, type Constants, type Option, type Region } from '../../../services/contacts/AddressBookApi';
import { announceUserEnvChanged, UserEnvChangedType } from '../../../services/userEnvChanged';
import { attempt, LazyRequest } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { EnterpriseApi } from '../api';

export class CreateEnterpriseStore {
  form: FormObject | null = null;

  @observable.ref accessor tenantSizeArr: Option[] = [];
  @observable.ref accessor areaArr: Region[] = [];

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  initData = () =>
    LazyRequest(async () => {
      this.show(...(await Promise.all([AddressBookApi.getConst('tenantSize'), AddressBookApi.getConst('area')])));
    }, '数据加载中...');

  onCreateEnterprise = () =>
    this.form!.validateFields((errors, values) => {
      if (!errors) void this.create(values);
    });

  @action private show(sizes: Constants['tenantSize'], area: Region[]) {
    this.tenantSizeArr = sizes.map(({ key, value }) => ({ label: value, value: key }));
    this.areaArr = area;
  }

  private async create({ enterpriseName, staffSize, area = [] }: FormValues) {
    const [province, city, prefecture] = area;
    const request = () => EnterpriseApi.createEnterprise(enterpriseName, staffSize?.[0], province, city, prefecture);
    const screen = screenInFront();
    if (!(await attempt('创建中...', request))) return;
    await showSuccess('创建成功');
    announceUserEnvChanged(UserEnvChangedType.org);
    screen.goBack();
  }
}
