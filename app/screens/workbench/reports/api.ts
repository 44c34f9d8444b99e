import { apiHzClient } from '../../../services/http/HttpClient';
import type { PanelCategory } from './PanelCategory';

/** A report, which is set up on a computer and holds charts. */
export interface ControlPanel {
  controlPanelId: string;
  controlPanelName: string;
  category: PanelCategory;
}

/** One chart's place in its report. */
export interface PanelInstance {
  instId: string;
  name: string;
  order: number;
}

/** What a chart shows. How it looks is up to whoever draws it. */
export interface PanelFigures extends PanelInstance {
  kind: 'line' | 'bar' | 'ranking' | 'pie';
  unit?: string;
  names: string[];
  /** For each name a value, or nothing where there is nothing to say. A pie has one series. */
  series: { name: string; values: (number | null)[] }[];
}

export interface PanelOrder {
  controlPanelId: string;
  panelInstOrderForms: Omit<PanelInstance, 'name'>[];
}

export class PanelApi {
  static getSelfControl(category: PanelCategory | '') {
    return apiHzClient.getList<ControlPanel>('/panel/getSelfControl', { params: { category } });
  }

  static getExampleList(controlPanelId: string) {
    return apiHzClient.getRecord<{ panelInstDtos?: PanelInstance[] }>('/panel/getPanelInstByConId', { params: { controlPanelId } });
  }

  static setExampleList(body: PanelOrder) {
    return apiHzClient.post('/panel/updatePanelInstOrder', body);
  }
}
