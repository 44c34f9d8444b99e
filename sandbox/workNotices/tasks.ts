import dayjs from 'dayjs';
import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import { FunctionIds } from '../../app/screens/workbench/notices/FunctionIds';
import type { School } from '../school';
import type { GrowTask } from '../school/tasks/records';
import type { DatedNotice } from './approvals';

const DAYS_BEFORE_END = 3;

function noticeOf(task: GrowTask, functionId: FunctionIds, title: string, at: dayjs.Dayjs): DatedNotice {
  return {
    id: `${functionId}-${task.id}`,
    at: at.valueOf(),
    notice: {
      to: task.userId,
      orgId: task.orgId,
      workType: MessageWorkType.CHECK_DETAIL,
      category: MessageCategoryType.OTHER,
      functionName: '我的任务',
      icon: 'tasks',
      title,
      alert: [`任务名称：${task.name}`, `适用角色：${task.roleName}`, `截止时间：${dayjs(task.endTime).format('YYYY/MM/DD HH:mm')}`],
      functionId,
      functionParam: { roleId: task.roleId },
    },
  };
}

/** People hear of a task when it is new, and once more before its end. */
export const noticesOfTasks = ({ growth }: School): DatedNotice[] =>
  growth.tasks
    .filter(({ completedAt, endTime }) => !completedAt && dayjs().isBefore(endTime))
    .flatMap((task) => {
      const warnedAt = dayjs(task.endTime).subtract(DAYS_BEFORE_END, 'day');
      const told = [noticeOf(task, FunctionIds.NEW_TASK, '新任务', dayjs(task.publishedAt))];
      if (dayjs().isAfter(warnedAt)) told.push(noticeOf(task, FunctionIds.TASK_WILL_EXPIRE, '任务即将到期', warnedAt));
      return told;
    });
