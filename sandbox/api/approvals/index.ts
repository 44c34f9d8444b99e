import { approvalLists } from './approvalLists';
import { approvals as own } from './approvals';
import { formFilling } from './formFilling';
import { formSubmission } from './formSubmission';

export const approvals = [approvalLists, own, formFilling, formSubmission];
