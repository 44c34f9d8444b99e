import { action, observable } from 'mobx';

export interface ManagedOrg {
  id: string;
  name: string;
}

export interface StaffCrumb {
  org: ManagedOrg;
  orgId?: string;
}

/** The open levels of the staff management, the outermost first. */
class StaffCrumbStoreClass {
  /** The organisation whose staff is managed. */
  @observable.ref accessor currentOrg: ManagedOrg | undefined;
  @observable.shallow accessor crumbs: StaffCrumb[] = [];

  @action.bound setCurrentOrg(org: ManagedOrg) {
    this.currentOrg = org;
  }

  @action.bound pushCrumb(crumb: StaffCrumb) {
    this.crumbs.push(crumb);
  }

  @action.bound popCrumb() {
    this.crumbs.pop();
  }
}

export const StaffCrumbStore = new StaffCrumbStoreClass();
