import { CustomerRecordRoute } from '../../../app/services/customerRecords';
import type { Approval } from '../approvals';
import type { Family } from '../families';
import { recordForms, type FormTemplate } from '../formTemplates';
import type { Person } from '../people';
import { dayAt, eachRecord } from './history';

const texts = {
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

/** Notes of talks with parents: forms that nobody has to decide on. The newest comes last, as with everything submitted. */
export const createFollowRecords = (families: Family[], people: Person[], templates: FormTemplate[]): Approval[] =>
  eachRecord(families, (family, index) =>
    kinds.map((kind, place): Approval => {
      const forms = recordForms[kind];
      const { id, tenantId, name, items } = templates.find((template) => template.id === forms[index % forms.length])!;
      const valueOf = (field: string) => {
        const choices = texts[field as keyof typeof texts];
        return choices?.[index % choices.length];
      };
      return {
        formId: `${kind}-${family.id}-${index + 1}`,
        tenantId,
        templateId: id,
        name,
        startUserId: family.owner!,
        startUserName: people.find(({ userId }) => userId === family.owner)!.name,
        readBy: [],
        status: 'approved',
        createdAt: dayAt(-1 - index * 5, 14 + place),
        body: items.map(({ componentName, props }) => ({ id: props.id!, componentName, value: valueOf(props.id!) })),
        formBody: items,
        link: { funcSecondId: 'MyCustomer', funcSubId: kind, recordId: family.id },
      };
    }),
  ).reverse();
