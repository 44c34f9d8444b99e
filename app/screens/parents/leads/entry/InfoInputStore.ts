import { action, observable } from 'mobx';
import type { FormObject, FormValues } from '../../../../forms/FormObject';
import { labelOf } from '../../../../forms/options';
import type { Rule } from '../../../../forms/rules';
import { AddressBookApi, type Option } from '../../../../services/contacts/AddressBookApi';
import { newestOnly } from '../../../../services/newestOnly';
import { notice } from '../../../../services/notice';
import { oneAtATime } from '../../../../services/oneAtATime';
import { type InfoEntry, InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { says } from '../../../../services/says';
import { SentOnce } from '../../../../services/SentOnce';
import { RegExp } from '../../../../services/utils';
import { VisitManageApi } from '../../../../services/visits/VisitManageApi';
import { attempt } from '../../../../ui/attempt';
import { showSuccess } from '../../../../ui/loading';
import { DEFAULT_SIZE } from '../../../../ui/paging';
import { regSpaceWrap } from '../../../../ui/regSpaceWrap';
import { loadSources, settingsOf } from '../fields/settings';

/** Rows that are sent only when something stands in them. */
function intentionOf({ backPhones, coachingPurposes = [], intentionSubjects = [], stuSchool, intentionGrade }: FormValues) {
  const intention = {
    backPhones,
    coachingPurposes: coachingPurposes.map(labelOf),
    intentionSubjects: intentionSubjects.map(labelOf),
    stuSchool,
    intentionGrade: intentionGrade?.[0],
  };
  return Object.fromEntries(Object.entries(intention).filter(([, value]) => value?.length)) as Partial<InfoEntry>;
}

async function findParents(phone: string) {
  const lists = [InfoLibApi.pagedUnallotedList, InfoLibApi.pagedAlloactedlist];
  return (await Promise.all(lists.map((list) => list({ search: { phone } }, 1, DEFAULT_SIZE)))).flatMap(({ data }) => data);
}

/** A parent who is entered by hand. */
export class InfoInputStore {
  form: FormObject | null = null;
  @observable.ref accessor infoSourceData: Option[] = [];
  @observable.ref accessor subjectsData: Option[] = [];
  /** The number in the form belongs to a parent whom the library has. */
  private isPhoneExist = false;
  private readonly begin = newestOnly();
  private readonly sending = new SentOnce({
    submit: InfoLibApi.infoInput,
    list: async ({ phone }: InfoEntry) => ((await VisitManageApi.checkParentInPubLib(phone)) ? findParents(phone) : []),
    isSame: (made, { name }) => says(made, { name: { name } }),
  });

  readonly phoneRules: Rule[] = [
    { validator: (_, __, report) => report(this.isPhoneExist ? '该电话号码已存在' : undefined) },
    { pattern: RegExp.phone, message: '联系方式格式不正确' },
    { required: true, message: '联系方式不能为空' },
  ];

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  initData = () =>
    attempt('数据获取中...', async () => this.show(...(await Promise.all([loadSources(), AddressBookApi.getParentConst('subject')]))));

  @action private show(sources: Option[], subjects: Option[]) {
    this.infoSourceData = sources;
    this.subjectsData = subjects;
  }

  /** Each new text resets what is known, then the platform is asked about it. */
  setPhone = async (phone: string) => {
    const isNewest = this.begin();
    this.isPhoneExist = false;
    if (!RegExp.mobilePhone.test(phone)) return;
    await attempt('校验号码中...', async () => {
      const isKnown = await VisitManageApi.checkParentInPubLib(phone);
      if (!isKnown || !isNewest()) return;
      this.isPhoneExist = true;
      void this.form?.validateFields();
    });
  };

  /** Returns true when the parent was entered, also if that was before the form was corrected. */
  onSubmit = oneAtATime(async () => {
    const values = await this.form!.validateFields();
    if (!values) {
      // The row that says so may lie out of sight, far above the button.
      notice.text(this.form!.firstError!);
      return false;
    }
    if (!values.backPhones) {
      notice.text('请输入正确的手机号');
      return false;
    }
    const { sharers, ...settings } = settingsOf(values);
    if (settings.owner && sharers.includes(settings.owner)) {
      notice.fail('负责人和共享人不能为同一人');
      return false;
    }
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
    let isEntered = false;
    if (await attempt('录入中...', () => this.sending.send(entry, () => (isEntered = true)))) {
      await showSuccess('录入成功');
      isEntered = true;
    }
    return isEntered;
  });
}
