import { action, computed, observable } from 'mobx';
import { StaffCrumbStore } from '../../../services/personnel/StaffCrumbStore';
import { LazyRequest } from '../../../ui/loading/attempt';
import { type DepartmentNode, type Named, StaffApi } from '../api';
import type { PickerParams } from './PickerParams';
import { Ticks } from './Ticks';

/** A department before those below it. */
export const flatten = (node: DepartmentNode): Named[] => [{ id: node.id, name: node.name }, ...(node.children ?? []).flatMap(flatten)];

/** Offers the departments of an organisation, and the organisation itself. */
export class SelectSectionStore {
  readonly ticks: Ticks;
  /** Missing until they are there. */
  @observable.ref accessor sectionsArr: Named[] | undefined;
  private readonly orgId: string;

  constructor({ callBack, initalValue, orgId }: PickerParams) {
    this.ticks = new Ticks(callBack, initalValue);
    this.orgId = orgId ?? StaffCrumbStore.currentOrg!.id;
  }

  initData = () =>
    LazyRequest(async () => {
      const root = await StaffApi.getDepTree(this.orgId);
      this.getSections(root);
    });

  @computed get selectedNumber() {
    return (this.sectionsArr ?? []).filter(this.ticks.has).length;
  }

  onConfirm = () => this.ticks.confirm(this.sectionsArr ?? []);

  @action private getSections(root: DepartmentNode) {
    this.sectionsArr = flatten(root);
  }
}
