import { action, computed, observable } from 'mobx';

export interface ManagedOrg {
  id: string;
  name: string;
  /** Departments have one; the organisation whose staff is managed has none. */
  type?: number;
}

export interface StaffCrumb {
  org: ManagedOrg;
}

/** Where the staff management is. Each of its screens says so when it comes to the front, so that nothing is saved elsewhere. */
class StaffCrumbStoreClass {
  /** The open levels, the outermost first. */
  @observable.ref accessor crumbs: StaffCrumb[] = [];

  /** The organisation whose staff is managed. */
  @computed get currentOrg(): ManagedOrg | undefined {
    return this.crumbs[0]?.org;
  }

  @action.bound setCrumbs(crumbs: StaffCrumb[]) {
    this.crumbs = crumbs;
  }
}

export const StaffCrumbStore = new StaffCrumbStoreClass();
