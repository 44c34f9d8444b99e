import { FormObject } from '../../../../forms/FormObject';
import type { FormPageStore } from '../../../../forms/FormPage';
import { sendAndClose } from '../../../../navigation/sendAndClose';
import { InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { RecordStore } from '../../../../ui/loading/RecordStore';
import { loadSources, settingsOf } from '../fields/settings';

/** The settings that all parents get who enter themselves by one code. */
export class QRCodeInputStore implements FormPageStore {
  readonly form = new FormObject();
  readonly infoSourceData = new RecordStore('数据获取中', loadSources);

  /** The code leads to the page where they enter themselves. */
  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return;
    const { parentTags, infoFrom, owner, sharers } = settingsOf(values);
    let url: string | null;
    await sendAndClose({
      working: '二维码生成中...',
      send: async () => (url = await InfoLibApi.scanCode(parentTags, infoFrom, owner, sharers)),
      close: ({ replaceBy }) => url && replaceBy('QRCodeScreen', { url }),
    });
  };
}
