import type {
  FilledValue,
  FormRecord,
  FormSubmission,
  FormTemplateModel,
  FormTemplateRef,
  FunctionLink,
  PlannedTask,
  WorkForm,
} from '../../../app/services/approvals/FormApi';
import { ResponseErrorCode } from '../../../app/services/http/refusal';
import { icons } from '../../icons';
import { type Approval, formIdOf, procIdOf } from '../../school/approvals';
import { recordForms, workForms } from '../../school/approvals/formTemplates';
import { personFieldsOf, processes, tasksOf } from '../../school/approvals/processes';
import { proceed } from '../../school/approvals/progress';
import { organisationsOf } from '../../school/membership';
import { tellOfApproval } from '../../workNotices/approvals';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { nameOf, peopleOf } from '../names';
import { refuseFormOfOthers } from '../students/maintainRecords';

const SET_UP = '2026-09-01T01:00:00.000Z';

const keyOf = (templateId: string) => `process-${templateId}`;

function templateOf({ world: { school }, user }: Call, templateId: string) {
  const template = school.formTemplates.find(({ id }) => id === templateId);
  const isColleague = organisationsOf(school, user.userId).some(({ tenantId }) => tenantId === template?.tenantId);
  if (!template || !isColleague) throw new Refused('该表单不存在或已被删除', ResponseErrorCode.PAGE_HANDLE);
  return template;
}

const offered = ({ world: { school }, tenantId }: Call, ids: string[] = []): FormTemplateRef[] =>
  ids.flatMap((id) =>
    school.formTemplates.filter((form) => form.id === id && form.tenantId === tenantId).map(({ name }) => ({ id, name })),
  );

const personsOf = (tasks: PlannedTask[]) =>
  tasks
    .filter(({ taskType }) => taskType !== 'copy')
    .map(({ taskType, candidateList }) => [taskType, ...(candidateList ?? []).map(({ userId }) => userId).sort()].join(' '))
    .join();

/** Works out the tasks of the process from the values. From the tasks that the app sends, only the people who get a copy are taken over. */
function tasksFor(call: Call, { templateId, formValue, tasks = [] }: FormSubmission) {
  const people = peopleOf(call);
  const planned = tasksOf(processes[templateId], formValue, people);
  if (personsOf(tasks) !== personsOf(planned)) throw new Refused('审批流程已变化，请确认审批人后重新提交');
  const told = tasks.filter(({ taskType }) => taskType === 'copy').map(({ candidateList }) => candidateList ?? []);
  return planned.map((task) => {
    if (task.taskType !== 'copy') return task;
    const chosen = told.shift() ?? [];
    if (!task.chooseCopyer) return task;
    const ids = chosen.map(({ userId }) => userId);
    return {
      ...task,
      candidateList: people.filter(({ userId }) => ids.includes(userId)).map(({ userId, name }) => ({ userId, userName: name })),
    };
  });
}

/** Makes a record of a filled-in form, and asks the first person who decides on it. */
export function submitForm(call: Call, submission: FormSubmission): Approval {
  refuseFormOfOthers(call, submission.formInstFuncRelDto);
  const { approvals } = call.world.school;
  const { id, tenantId, name, items } = templateOf(call, submission.templateId);
  const process = processes[id];
  if (process && submission.templateKey !== keyOf(id)) throw new Refused('审批流程已变更，请重新填写', ResponseErrorCode.PAGE_HANDLE);
  const place = approvals.length + 1;
  const formId = formIdOf(id, Date.now(), place);
  const tasks = process ? tasksFor(call, submission) : [];
  const approval: Approval = {
    formId,
    tenantId,
    templateId: id,
    name,
    startUserId: call.user.userId,
    readBy: [],
    startUserName: submission.startUserName || nameOf(call, call.user.userId),
    status: 'pending',
    createdAt: new Date().toISOString(),
    body: submission.formValue,
    formBody: items,
    link: submission.formInstFuncRelDto,
    ...(tasks.length && {
      procId: procIdOf(Date.now(), place),
      flowTaskList: tasks.map(({ taskType, approveOpinion, candidateList }, index) => ({
        taskId: `${formId}-task-${index + 1}`,
        taskType,
        status: 'created',
        approveOpinion,
        candidateList: candidateList?.map((person) => ({ ...person, status: '' })),
      })),
    }),
  };
  proceed(approval);
  approvals.push(approval);
  tellOfApproval(call.world, approval);
  return approval;
}

/** The half of an approval that begins it: the forms there are, who would decide, and handing one in. */
export const formSubmission: Endpoints = {
  'GET api-hz/form/getTemplatesBySubFunc': (call: Call<unknown, { subFunc?: string }>) =>
    offered(call, recordForms[call.query.subFunc ?? '']),

  /** The forms have no pictures of their own, so the app shows the default one. */
  'GET api-hz/form/self'(call): WorkForm[] {
    icons(call.world);
    return offered(call, workForms);
  },

  'GET api-hz/form/temp'(call: Call<unknown, { id: string }>): FormTemplateModel {
    const { id, name, items } = templateOf(call, call.query.id);
    const process = processes[id];
    const fields = (ids: string[] = []) =>
      JSON.stringify(
        items
          .filter(({ props }) => ids.includes(props.id!))
          .map(({ componentName, props }) => ({ id: props.id, componentName, label: [props.label ?? componentName].flat().join() })),
      );
    return {
      formTemplate: {
        flowFormTemplate: {
          id,
          name,
          body: JSON.stringify(items),
          conditionComponents: fields(process?.conditions),
          approvalComponents: fields(process && personFieldsOf(process)),
        },
      },
      ...(process && {
        procTemplate: {
          id: keyOf(id),
          templateKey: keyOf(id),
          body: JSON.stringify({ ...(process.steps.length && { childNode: { taskType: process.steps[0].taskType } }) }),
          status: 'published',
          createdAt: SET_UP,
          createdBy: 'u0001',
          updatedAt: SET_UP,
        },
      }),
    };
  },

  'POST api-hz/form/getDynamicPreviewData'(call: Call<{ templateId: string; formValue: FilledValue[] }>) {
    const { id } = templateOf(call, call.body.templateId);
    return { flowTaskList: processes[id] ? tasksOf(processes[id], call.body.formValue, peopleOf(call)) : [] };
  },

  'POST api-hz/flow/submit/approve'(call: Call<FormSubmission>) {
    submitForm(call, call.body);
  },

  'GET api-hz/form/instFuncRel'(call: Call<unknown, FunctionLink & { page: string; size: string }>) {
    const { funcSecondId, funcSubId, recordId } = call.query;
    const records = call.world.school.approvals.filter(
      ({ link, tenantId }) =>
        tenantId === call.tenantId &&
        link?.recordId === recordId &&
        (!funcSecondId || link?.funcSecondId === funcSecondId) &&
        (!funcSubId || link?.funcSubId === funcSubId),
    );
    const called = call.world.school.institutions.find(({ id }) => id === call.tenantId)?.names ?? {};
    const rows = records.toReversed().map(({ formId, name, startUserId, startUserName, createdAt }): FormRecord => ({
      formId,
      name,
      userName: called[startUserId] ?? startUserName,
      createdAt: String(createdAt),
    }));
    return pageOf(rows, call.query);
  },
};
