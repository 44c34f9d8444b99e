import { CustomerRecordRoute } from '../../../app/services/parents/customerRecords';
import type { Approval } from '../approvals';
import { type FieldTexts, fillIn } from '../approvals/filledForms';
import { type FormTemplate, recordForms } from '../approvals/formTemplates';
import type { Person } from '../people';
import type { Family } from './families';
import { dayAt, eachRecord } from './history';

const texts: FieldTexts = {
  mood: ['很有兴趣', '再考虑', '没有兴趣'],
  content: [
    '孩子数学基础还可以，计算容易粗心，家长想先试听一次。',
    '家长在比较几家机构，最关心老师的经验，约好下周再联系。',
    '介绍了周末班的安排，时间合适，等爸爸回来一起决定。',
  ],
  lesson: ['周六数学试听课'],
  address: [{ province: '北京市', city: '北京市', area: '朝阳区', detailLocal: '和平路12号' }],
  subjects: [['数学'], ['语文', '英语'], ['数学', '物理']],
};

const kinds = [CustomerRecordRoute.MyCustomerTrackRecord, CustomerRecordRoute.MyCustomerConsultationRecord];

/** Notes of talks with parents. The newest comes last, as with everything submitted. */
export const createFollowRecords = (families: Family[], people: Person[], templates: FormTemplate[]): Approval[] =>
  eachRecord(families, (family, index) =>
    kinds.map((kind, place) => {
      const forms = recordForms[kind];
      const template = templates.find(({ id }) => id === forms[index % forms.length])!;
      return fillIn(template, people, texts, {
        formId: `${kind}-${family.id}-${index + 1}`,
        userId: family.owner!,
        variant: index,
        createdAt: dayAt(-1 - index * 5, 14 + place),
        link: { funcSecondId: 'MyCustomer', funcSubId: kind, recordId: family.id },
      });
    }),
  ).reverse();
