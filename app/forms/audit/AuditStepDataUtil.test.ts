import type { AuditRecord, FlowTask, FlowTaskCandidate } from '../../services/approvals/AuditDetailInterFace';
import { stepsOf } from './AuditStepDataUtil';

const noon = new Date(2026, 4, 6, 12).toISOString();

const candidate = (userName: string, status: FlowTaskCandidate['status'] = '', more: Partial<FlowTaskCandidate> = {}) => ({
  userId: userName,
  userName,
  status,
  ...more,
});

const task = (taskType: FlowTask['taskType'], status: FlowTask['status'], ...candidateList: FlowTaskCandidate[]): FlowTask => ({
  taskId: '',
  taskType,
  status,
  candidateList,
});

const record = (status: AuditRecord['status'], flowTaskList?: FlowTask[]): AuditRecord => ({
  name: '请假申请',
  body: '[]',
  formBody: '[]',
  status,
  createdAt: noon,
  startUserName: '王静',
  flowTaskList,
});

/** Each step as "kind status names time remark". */
const read = (approval: AuditRecord) =>
  stepsOf(approval).map(({ type, status, members, time, remark }) =>
    [type, status, members.map(({ name }) => name).join('+'), time, remark].filter(Boolean).join(' '),
  );

const started = 'initiator success 王静 2026/05/06 12:00';

test.each<[string, AuditRecord, string[]]>([
  ['no approval', record('approved'), []],
  ['an approval without tasks', record('pending', []), [started]],
  [
    'a joint step half signed',
    record('pending', [
      task(
        'and',
        'pending',
        candidate('李明', 'approved', { claimTime: noon, remark: '同意' }),
        candidate('刘洋', 'approving'),
        candidate('周婷', 'rejected'),
      ),
    ]),
    [started, 'oneSign success 李明 2026/05/06 12:00 同意', 'oneSign error 周婷', 'andSign doing 刘洋'],
  ],
  [
    'a joint step that all have signed',
    record('approved', [task('and', 'approved', candidate('李明', 'approved'))]),
    [started, 'oneSign success 李明'],
  ],
  [
    'a step that the second of two refused',
    record('rejected', [task('or', 'rejected', candidate('李明'), candidate('刘洋', 'rejected'))]),
    [started, 'oneSign error 刘洋'],
  ],
  [
    'a step that either may decide',
    record('pending', [task('or', 'pending', candidate('李明'), candidate('刘洋'))]),
    [started, 'orSign doing 李明+刘洋'],
  ],
  [
    'a withdrawal',
    record('cancel', [
      task('one', 'approved', candidate('李明', 'approved')),
      task('and', 'pending', candidate('刘洋')),
      task('copy', 'created', candidate('周婷')),
    ]),
    [started, 'oneSign success 李明', 'cancel todo 王静'],
  ],
  ['a task withdrawn by itself', record('cancel', [task('copy', 'cancel', candidate('周婷'))]), [started, 'cancel todo 周婷']],
])('the steps of %s', (_, approval, steps) => {
  const before = JSON.stringify(approval);
  expect(read(approval)).toEqual(steps);
  expect(JSON.stringify(approval)).toBe(before);
});
