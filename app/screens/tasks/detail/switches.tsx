import type { ReactNode } from 'react';
import { navigate } from '../../../navigation/NavigationService';
import { ExamResultType } from '../../../services/tasks/Exam';
import {
  EventUnit,
  RewardEnum,
  type TaskEvent,
  TaskEventType,
  TaskFinishStatus,
  TaskStageStatus,
  TaskStatus,
} from '../../../services/tasks/GrowthTask';
import type { IconName } from '../../../ui/icons';
import { TaskStudyOpenFiles } from './studyFiles';

/** In the order in which rewards are listed. */
export const REWARDS = [
  { type: RewardEnum.MONEY, key: 'money' },
  { type: RewardEnum.EXPERIENCE, key: 'experience' },
  { type: RewardEnum.INTEGRAL, key: 'integral' },
  { type: RewardEnum.PRESTIGE, key: 'prestige' },
] as const;

interface Award {
  icon?: IconName;
  name: string;
  suffix?: string;
}

const awards: Partial<Record<RewardEnum, Award>> = {
  [RewardEnum.MONEY]: { icon: 'profitMoney', name: '金钱', suffix: '奖励' },
  [RewardEnum.EXPERIENCE]: { icon: 'profitExperience', name: '经验', suffix: '奖励' },
  [RewardEnum.INTEGRAL]: { icon: 'profitPoints', name: '积分', suffix: '奖励' },
  [RewardEnum.PRESTIGE]: { icon: 'profitPrestige', name: '声望', suffix: '奖励' },
};

/** A certificate has a name of its own. */
export const TaskDetailsSwitchAward = ({ type, key }: { type: RewardEnum; key: string }): Award =>
  type === RewardEnum.CERTIFICATE ? { icon: 'profitCertificate', name: key } : (awards[type] ?? { name: '' });

const stageTags = {
  [TaskStageStatus.FINISHED]: { title: '已完成', textColor: '#5FC329', backgroundColor: '#DFF3D4' },
  [TaskStageStatus.UNFINISHED]: { title: '未完成', textColor: '#6C6C6C', backgroundColor: '#F2F2F2' },
  [TaskStageStatus.PROCESSING]: { title: '进行中', textColor: '#17AAFF', backgroundColor: '#F0F8FF' },
};

/** Nothing for a status that the app does not know. */
export const TaskDetailsSwitchStageStatus = (status: TaskStageStatus): (typeof stageTags)[TaskStageStatus] | undefined => stageTags[status];

export function TaskDetailsSwitchMsg(growStatus: TaskStatus): { icon?: IconName; text: string } {
  switch (growStatus) {
    case TaskStatus.COMPLETED:
      return { icon: 'yiwancheng', text: '恭喜您！任务完成！您可得到奖励' };
    case TaskStatus.EXPIRED:
      return { icon: 'yiguoqi', text: '很遗憾！未完成任务，无法得到奖励' };
    default:
      return { text: '完成任务后您将获得以下奖励：' };
  }
}

/** Money is counted in whole yuan here. */
const countOf = (count: number | undefined, unit?: EventUnit) =>
  unit === EventUnit.MONEY ? Math.floor((count ?? 0) / 100) : (count ?? '-');

function openExam({ id, name, paper }: TaskEvent) {
  if ((paper?.completeStatus ?? ExamResultType.NotTested) === ExamResultType.NotTested) navigate('TaskExamDescScreen', { eventId: id });
  else navigate('TaskExamResultScreen', { type: 2, eventId: id, paperUserRecordId: id, title: name });
}

interface EventLook {
  icon?: IconName;
  description?: ReactNode;
  onPress?: () => void;
}

export function TaskDetailsSwitchEvents(event: TaskEvent, renderPass: (isPassed: boolean) => ReactNode): EventLook {
  const { id, name, work, paper, actualEventType, completeStatus } = event;
  switch (actualEventType) {
    case TaskEventType.WORK:
      return {
        icon: 'gongzuo',
        description: `已完成/目标值: ${countOf(work?.completeCount, work?.type)}/${countOf(work?.targetCount, work?.type)}`,
        onPress: () => navigate('WorkEventDetailsScreen', { id, name }),
      };
    case TaskEventType.LEARNING_DATABASE:
    case TaskEventType.LEARNING_CLOUD_DISK:
      return {
        icon: 'xuexi',
        description: completeStatus === TaskFinishStatus.FINISHED ? '已完成' : '未完成',
        onPress: () => void TaskStudyOpenFiles(event),
      };
    case TaskEventType.EXAMINATION: {
      const isTested = paper?.completeStatus === ExamResultType.Pass || paper?.completeStatus === ExamResultType.Failed;
      return {
        icon: 'kaoshi',
        description: (
          <>
            {`得分/总分: ${paper?.score ?? (isTested ? 0 : '-')}/${paper?.totalScore ?? '-'}`}
            {isTested && renderPass(paper.completeStatus === ExamResultType.Pass)}
          </>
        ),
        onPress: () => openExam(event),
      };
    }
    default:
      return {};
  }
}
