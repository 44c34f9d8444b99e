import { action, observable } from 'mobx';
import type { FormObject } from '../../../../forms/FormObject';
import type { Option } from '../../../../services/contacts/AddressBookApi';
import { oneAtATime } from '../../../../services/oneAtATime';
import { InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { attempt } from '../../../../ui/attempt';
import { loadSources, settingsOf } from '../fields/settings';

/** What parents who enter themselves by one code have in common. */
export class QRCodeInputStore {
  form: FormObject | null = null;
  @observable.ref accessor infoSourceData: Option[] = [];

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  initData = () => attempt('数据获取中', async () => this.setInfoSourceData(await loadSources()));

  @action.bound setInfoSourceData(sources: Option[]) {
    this.infoSourceData = sources;
  }

  /** Resolves with the address where they enter themselves. */
  onSubmit = oneAtATime(async () => {
    const values = await this.form!.validateFields();
    if (!values) return;
    const { parentTags, infoFrom, owner, sharers } = settingsOf(values);
    let url: string | undefined;
    await attempt('二维码生成中...', async () => {
      url = await InfoLibApi.scanCode(parentTags, infoFrom, owner, sharers);
    });
    return url;
  });
}
