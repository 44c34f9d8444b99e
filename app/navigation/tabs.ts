import type { StackName } from './routeTypes';

/** The tab bar's routes are keyed by their labels. */
export const TABS = {
  消息: 'ChatStack',
  通讯录: 'ContactsStack',
  工作: 'WorkBenchStack',
  云盘: 'CloudDiskStack',
  我的: 'MineStack',
} as const satisfies Record<string, StackName>;

export type TabKey = keyof typeof TABS;
