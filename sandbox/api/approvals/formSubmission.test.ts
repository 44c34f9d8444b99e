import type { FormTemplateModel, PlannedTask } from '../../../app/services/approvals/FormApi';
import { createWorld } from '../../world';
import type { Call } from '../endpoint';
import { formSubmission } from './formSubmission';

const world = createWorld();
const user = world.school.people[4];

const send = (endpoint: string, body: object, query: object = {}): any =>
  formSubmission[endpoint]({ world, user, tenantId: 't1', body, query } as Call);

const preview = (templateId: string, formValue: object[]): PlannedTask[] =>
  send('POST api-hz/form/getDynamicPreviewData', { templateId, formValue }).flowTaskList;

const submit = (templateId: string, formValue: object[], tasks: PlannedTask[]) => {
  const { procTemplate }: FormTemplateModel = send('GET api-hz/form/temp', {}, { id: templateId });
  send('POST api-hz/flow/submit/approve', { templateId, templateKey: procTemplate?.templateKey, formValue, tasks });
  return world.school.approvals.at(-1)!;
};

const expense = (money: string) => [{ id: 'amount', componentName: 'VkAmount', value: { money, upper: true } }];

test('the values choose who decides; the first of them is asked', () => {
  const tasks = preview('form-expense', expense('1200'));
  expect(tasks.map(({ candidateList }) => candidateList![0].userName)).toEqual(['张晓慧', '王静', '谢佳琪']);
  const { status, flowTaskList } = submit('form-expense', expense('1200'), tasks);
  expect(status).toBe('pending');
  expect(flowTaskList!.map((task) => task.status)).toEqual(['pending', 'created', 'created']);
});

test('whoever is named by the process of other values cannot decide', () => {
  const tasks = preview('form-expense', expense('50'));
  expect(() => submit('form-expense', expense('1200'), tasks)).toThrow('审批流程已变化');
});

test('a record that nobody decides on is complete at once', () => {
  expect(submit('form-maintain', [], [])).toMatchObject({ status: 'approved' });
});
