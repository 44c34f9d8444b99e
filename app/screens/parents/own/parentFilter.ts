import type { TagItem } from '../../../ui/filter/TagsView';

/** The filter of one tab of the parent list. */
export interface ParentFilter {
  sharer?: string;
  /** Ids of information sources. */
  infoFrom?: string[];
  followAction?: string[];
  followDateStart?: Date;
  followDateEnd?: Date;
  signedTypeDateStart?: Date;
  signedTypeDateEnd?: Date;
  /** Tag groups of which a parent has no tag; with `noAll` they are all that there were. */
  noTags?: string[];
  noAll?: boolean;
  /** Chosen tag ids by tag group. */
  signs?: Record<string, string[]>;
}

const options = (names: Record<string, string>): TagItem[] => Object.entries(names).map(([id, name]) => ({ id, name, checked: false }));

/** Who looks after a parent. */
export const sharedArr = options({ meOwner: '我负责的', meShare: '我共享的', shareMe: '共享给我的' });

export const followArr = options({
  call: '拨打电话',
  addFollow: '+跟进记录',
  addVisit: '+预约到访',
  modifyVisit: '改约',
  confirmVisit: '确认到访',
  consultation: '+咨询记录',
  paid: '签约成功',
});
