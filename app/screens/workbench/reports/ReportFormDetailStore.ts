import { action, observable } from 'mobx';
import { LazyRequest } from '../../../ui/loading/attempt';
import { type ControlPanel, PanelApi } from './api';
import { PanelCategory } from './PanelCategory';

/** What the chart page of a report is told. */
interface PanelFlags {
  /** True while the page is visible. The name is given by the chart page. */
  isPageHide: boolean;
  /** Changing it to true makes the page load its figures again. */
  isRefreshData: boolean;
}

export interface ReportParams {
  /** The title of the screen, which is also the id of its function. */
  AuditType?: string;
  idType?: string;
  /** The report in view, and the first one's category. */
  controlId?: string;
  controlName?: string;
  category?: PanelCategory;
  /** True shows the button for sorting the charts. */
  hideRightButton?: boolean;
}

const categories: Record<string, PanelCategory | undefined> = {
  AreaReport: PanelCategory.REGIONAL,
  OrgReport: PanelCategory.ORGANIZATIONAL,
  PersonalReport: PanelCategory.PERSONAL,
};

/** The reports of one category, and which of their pages is in view. */
export class ReportFormDetailStore {
  @observable.ref accessor panelTypes: (ControlPanel & PanelFlags)[] = [];
  @observable accessor isLoaded = false;
  currentPanelId = '';
  readonly currentCategoryType: PanelCategory | '';

  constructor(
    idType: string | undefined,
    private readonly setParams: (params: ReportParams) => void,
  ) {
    this.currentCategoryType = categories[idType ?? ''] ?? '';
  }

  fetchData = () =>
    LazyRequest(async () => {
      const panels = await PanelApi.getSelfControl(this.currentCategoryType);
      if (panels?.length) this.setPanelTypes(panels);
      this.setLoaded();
    }, '加载中...');

  @action private setLoaded() {
    this.isLoaded = true;
  }

  @action.bound setPanelTypes(panels: ControlPanel[]) {
    const [{ controlPanelId, controlPanelName, category }] = panels;
    this.panelTypes = panels.map((panel, index) => ({ ...panel, isPageHide: index === 0, isRefreshData: false }));
    this.currentPanelId = controlPanelId;
    this.setParams({ controlId: controlPanelId, controlName: controlPanelName, category, hideRightButton: true });
  }

  @action.bound onChangeTab(index: number) {
    const { controlPanelId, controlPanelName } = this.panelTypes[index];
    this.currentPanelId = controlPanelId;
    this.panelTypes = this.panelTypes.map((panel, place) => ({ ...panel, isPageHide: place === index }));
    this.setParams({ controlId: controlPanelId, controlName: controlPanelName });
  }

  /** The charts may have been sorted meanwhile. */
  willFocus = () => this.tellCurrent({ isRefreshData: true });

  startTimer = () => this.tellCurrent({ isPageHide: true, isRefreshData: false });

  /** Resets the flags, so that they can change to true again. */
  @action.bound didBlur() {
    this.panelTypes = this.panelTypes.map((panel) => ({ ...panel, isPageHide: false, isRefreshData: false }));
  }

  @action private tellCurrent(flags: Partial<PanelFlags>) {
    this.panelTypes = this.panelTypes.map((panel) => (panel.controlPanelId === this.currentPanelId ? { ...panel, ...flags } : panel));
  }
}
