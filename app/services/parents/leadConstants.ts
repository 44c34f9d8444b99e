/** The two lists of the information library, in the order of their tabs. */
export enum InfoPubStatus {
  unassignedStatus,
  allocatedStatus,
}

/** A row of a sort menu. Lists remember its index and send the text in `orders` to the platform. */
export interface SortEntry {
  label: string;
  orders: string;
}

const sorts = (rows: Record<string, string>): SortEntry[] => Object.entries(rows).map(([label, orders]) => ({ label, orders }));

export enum InfoUnallotSortType {
  createASC,
  createDESC,
  intoASC,
  intoDESC,
}

export const infoUnallotSorts = sorts({
  录入时间升序: 'createASC',
  录入时间降序: 'createDESC',
  入库时间升序: 'intoASC',
  入库时间降序: 'intoDESC',
});

export enum InfoAllotSortType {
  createASC,
  createDESC,
  allocASC,
  allocDESC,
}

export const infoAllotSorts = sorts({
  录入时间升序: 'createASC',
  录入时间降序: 'createDESC',
  分配时间升序: 'allocASC',
  分配时间降序: 'allocDESC',
});

export enum ParentUnallotSortType {
  followCountDESC,
  followCountASC,
  distributionTimeDESC,
  distributionTimeASC,
  followTimeDESC,
  followTimeASC,
}

export const parentSorts = sorts({
  最近7天跟进次数从多到少: 'followCountDESC',
  最近7天跟进次数从少到多: 'followCountASC',
  分配时间从近到远: 'intoDESC',
  分配时间从远到近: 'intoASC',
  操作时间从近到远: 'followTimeDESC',
  操作时间从远到近: 'followTimeASC',
});

export enum PeriodCardInUseSortType {
  residuePeriodASC,
  residuePeriodDESC,
}

export const periodCardInUseSorts = sorts({ 库存课时升序: 'residuePeriodASC', 库存课时降序: 'residuePeriodDESC' });

export enum PeriodCardCloseSortType {
  closeDateDESC,
  closeDateASC,
}

export const periodCardCloseSorts = sorts({ 关闭时间降序: 'closeDateDESC', 关闭时间升序: 'closeDateASC' });

const options = (texts: string) => texts.split(' ').map((text) => ({ label: text, value: text }));

export const Grades = options(
  '幼儿园前 幼儿园小班 幼儿园中班 幼儿园大班 学前班 一年级 二年级 三年级 四年级 五年级 六年级 七年级 八年级 九年级 高一 高二 高三 高四 大学 其他',
);

export const CoachingPurposes = options('夯实基础 同步巩固 查漏补缺 培优拔高 充实业余时间 其他');
