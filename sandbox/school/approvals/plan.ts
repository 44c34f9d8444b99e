import type { AuditStatus, AuditTaskType } from '../../../app/services/approvals/AuditDetailInterFace';
import type { Filled } from './filled';

/** What one candidate of a step does, by place in the list of people. */
export interface Part {
  person: number;
  status: '' | 'approving' | 'approved' | 'rejected';
  remark?: string;
  /** The people with whom they shared the record. */
  sharedWith?: number[];
}

export const agreed = (person: number, remark?: string, ...sharedWith: number[]): Part => ({
  person,
  status: 'approved',
  remark,
  sharedWith,
});
export const refused = (person: number, remark: string): Part => ({ person, status: 'rejected', remark });
export const asked = (person: number): Part => ({ person, status: 'approving' });
export const idle = (person: number): Part => ({ person, status: '' });

export interface Step {
  taskType: `${AuditTaskType}`;
  status: `${AuditStatus}`;
  parts: Part[];
}

export const step = (taskType: Step['taskType'], status: Step['status'], ...parts: Part[]): Step => ({ taskType, status, parts });

/** Who asked for what with which form; without steps it needed no approval. */
export interface Plan {
  template: string;
  by: number;
  status: `${AuditStatus}`;
  values: Filled;
  steps?: Step[];
  /** Without a time the step was settled shortly after the one before. */
  createdAt?: number;
  /** Who has opened what was copied to or shared with them. */
  readBy?: number[];
}

export const plan = (template: string, by: number, status: Plan['status'], values: Filled, ...steps: Step[]): Plan => ({
  template,
  by,
  status,
  values,
  ...(steps.length && { steps }),
});
