import type { AuditOpinion } from '../../../app/services/approvals/AuditApi';
import { createWorld } from '../../world';
import type { Call } from '../endpoint';
import { approvalLists } from './approvalLists';
import { approvals } from './approvals';

const open = () => {
  const world = createWorld();
  const call = (person: number, body: object = {}) => ({ world, user: world.school.people[person - 1], tenantId: 't1', body }) as Call;
  const names = (list: string, person: number): string[] =>
    (approvalLists[`POST api-hz/operate/user/${list}`](call(person, { page: 1, size: 1000 })) as any).data.map((row: any) => row.formId);
  const decide = (person: number, place: number, task: number, opinion: Partial<AuditOpinion> = {}): any => {
    const { procId, flowTaskList } = world.school.approvals[place - 1];
    const { taskId } = flowTaskList![task - 1];
    return approvals['POST api-hz/flow/approve/task'](call(person, { procId, taskId, status: 'approved', remark: '好', ...opinion }));
  };
  return { school: world.school, names, decide };
};

test.each<[string, number, number, number, Partial<AuditOpinion>, string]>([
  ['whoever is not asked', 5, 1, 2, {}, '您不是该审批的审批人'],
  ['whoever only gets a copy', 2, 1, 3, {}, '您不是该审批的审批人'],
  ['whoever has decided', 3, 2, 1, {}, '您已处理过该审批'],
  ['a step that was never reached', 2, 5, 2, {}, '该审批已结束'],
  ['a joint step without a word', 1, 2, 1, { remark: ' ' }, '请填写审批意见'],
  ['neither yes nor no', 1, 1, 2, { status: 'pending' as 'approved' }, '请选择同意或拒绝'],
])('refused: %s', (_, person, place, task, opinion, message) => {
  const { school, decide } = open();
  const before = JSON.stringify(school.approvals[place - 1]);
  expect(decide(person, place, task, opinion)).toMatchObject({ code: 1, message });
  expect(JSON.stringify(school.approvals[place - 1])).toBe(before);
});

test('the last who is asked grants the request, and those who get a copy hear of it', () => {
  const { school, names, decide } = open();
  expect(names('approving', 1)).toContain('approval-1');
  expect(names('copy', 14)).not.toContain('approval-1');
  decide(1, 1, 2, { sharePersonList: ['u0016', 'u0009', 'nobody'] });
  expect(school.approvals[0].status).toBe('approved');
  expect(names('approving', 1)).not.toContain('approval-1');
  expect(names('approved', 1)).toContain('approval-1');
  expect(names('copy', 14)).toContain('approval-1');
  expect(names('share', 9)).toEqual(['approval-1']);
});

test('a joint step hears everybody, and one refusal is enough', () => {
  const { school, names, decide } = open();
  decide(1, 2, 1, { status: 'rejected' });
  expect(school.approvals[1].status).toBe('pending');
  expect(names('approving', 2)).toContain('approval-2');
  decide(2, 2, 1);
  expect(school.approvals[1].status).toBe('rejected');
  expect(names('copy', 14)).not.toContain('approval-2');
});
