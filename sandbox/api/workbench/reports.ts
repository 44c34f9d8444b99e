import type { ControlPanel, PanelFigures, PanelInstance, PanelOrder } from '../../../app/screens/workbench/reports/api';
import { withChildren } from '../../school/membership';
import { type Call, type Endpoints, Refused } from '../endpoint';

function reportOf({ world, orgId }: Call, id: string) {
  const report = world.school.reports.find((one) => one.orgId === orgId && one.controlPanelId === id);
  if (!report) throw new Refused('该报表不存在');
  return report;
}

const inOrder = (call: Call<unknown, { controlPanelId: string }>) =>
  reportOf(call, call.query.controlPanelId).charts.toSorted((one, other) => one.order - other.order);

/** The reports of the current organisation. */
export const reports: Endpoints = {
  'GET api-hz/panel/getSelfControl': ({ world, orgId, query }: Call<unknown, { category?: string }>): ControlPanel[] =>
    world.school.reports
      .filter((report) => report.orgId === orgId && report.category === query.category)
      .map(({ controlPanelId, controlPanelName, category }) => ({ controlPanelId, controlPanelName, category })),

  'GET api-hz/panel/getPanelInstByConId': (call): { panelInstDtos: PanelInstance[] } => ({
    panelInstDtos: inOrder(call).map(({ instId, name, order }) => ({ instId, name, order })),
  }),

  'GET api-hz/panel/getPanelInstFigures'(call): PanelFigures[] {
    const { school } = call.world;
    const scope = { school, orgIds: withChildren(school, call.orgId), userId: call.user.userId };
    return inOrder(call).map(({ count, ...chart }) => ({ ...chart, ...count(scope) }));
  },

  'POST api-hz/panel/updatePanelInstOrder'(call: Call<PanelOrder>) {
    const { charts } = reportOf(call, call.body.controlPanelId);
    for (const { instId, order } of call.body.panelInstOrderForms) {
      const sorted = charts.find((chart) => chart.instId === instId);
      if (sorted) sorted.order = order;
    }
  },
};
