import { FormObject, type FormValues } from '../../../../forms/FormObject';
import type { FormPageStore } from '../../../../forms/FormPage';
import { labelOf } from '../../../../forms/options';
import type { Rule } from '../../../../forms/rules';
import { openAbove } from '../../../../navigation/NavigationService';
import { sendAndClose } from '../../../../navigation/sendAndClose';
import { AddressBookApi } from '../../../../services/contacts/AddressBookApi';
import { extra, ToldAlready } from '../../../../services/http/refusal';
import { notice } from '../../../../services/notices/notice';
import { type InfoEntry, InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { RegExp } from '../../../../services/utils';
import { VisitManageApi } from '../../../../services/visits/VisitManageApi';
import { RecordStore } from '../../../../ui/loading/RecordStore';
import { onlyChosen } from '../../../../ui/paging';
import { regSpaceWrap } from '../../../../ui/texts/regSpaceWrap';
import { ALLOTTED } from '../../library/InfoPubTopTabStore';
import { loadSources, settingsOf } from '../fields/settings';

/** The fields that are sent only if they are filled in. */
function intentionOf({ backPhones, coachingPurposes = [], intentionSubjects = [], stuSchool, intentionGrade }: FormValues) {
  return onlyChosen({
    backPhones,
    coachingPurposes: coachingPurposes.map(labelOf),
    intentionSubjects: intentionSubjects.map(labelOf),
    stuSchool,
    intentionGrade: intentionGrade?.[0],
  });
}

/** A parent who is entered by hand. */
export class InfoInputStore implements FormPageStore {
  readonly form = new FormObject();
  /** Where parents may come from, and the subjects that the school teaches. */
  readonly options = new RecordStore('数据获取中...', () =>
    Promise.all([loadSources(), extra(AddressBookApi.getParentConst('subject'), undefined)]),
  );
  /** The typed number, if it belongs to a parent whom the library has. */
  private readonly known = new RecordStore('校验号码中...', async (phone: string) =>
    (await VisitManageApi.checkParentInPubLib(phone)) ? phone : undefined,
  );

  readonly phoneRules: Rule[] = [
    { validator: (_, phone, report) => report(phone && phone === this.known.data ? '该电话号码已存在' : undefined) },
    { pattern: RegExp.phone, message: '联系方式格式不正确' },
    { required: true, message: '联系方式不能为空' },
  ];

  /** The library is asked about mobile numbers only. */
  setPhone = async (phone: string) => {
    if (!RegExp.mobilePhone.test(phone)) return;
    await this.known.load(phone);
    if (phone === this.known.data) void this.form.validateFields();
  };

  /** The first answer may have failed to come, and a colleague may have entered the parent since. If it fails again, the platform decides. */
  private async enter(entry: InfoEntry) {
    if (RegExp.mobilePhone.test(entry.phone) && (await extra(VisitManageApi.checkParentInPubLib(entry.phone), false))) {
      await this.setPhone(entry.phone);
      throw new ToldAlready();
    }
    await InfoLibApi.infoInput(entry);
  }

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return;
    if (!values.backPhones) return notice.text('请输入正确的手机号');
    const { sharers, ...settings } = settingsOf(values);
    if (settings.owner && sharers.includes(settings.owner)) return notice.fail('负责人和共享人不能为同一人');
    const entry: InfoEntry = {
      ...settings,
      ...intentionOf(values),
      sharer: sharers,
      name: values.parentName,
      phone: values.phoneNumber.replace(/\s/g, ''),
      address: regSpaceWrap(values.address),
      workName: regSpaceWrap(values.workName),
      stuTags: (values.stuTags ?? []).map(({ name }: { name: string }) => name),
    };
    await sendAndClose({
      working: '录入中...',
      send: () => this.enter(entry),
      once: { subject: `lead ${entry.phone}`, look: () => openAbove('InfoPubTopTab', { initialPage: entry.owner ? ALLOTTED : undefined }) },
      done: '录入成功',
      // An empty form for the next parent.
      close: ({ replaceBy }) => replaceBy('InfoInputScreen'),
    });
  };
}
