import { createWorld } from '../../world';
import type { Call } from '../endpoint';
import { reports } from './reports';

test('what the school does today shows in its reports, and for a campus only what is its own', () => {
  const { school } = createWorld();
  const thisMonth = (orgId: string) => {
    const call = {
      world: { school },
      user: school.people[0],
      orgId,
      query: { controlPanelId: `${orgId}-organizational-1` },
    } as unknown as Call;
    const [newParents] = reports['GET api-hz/panel/getPanelInstFigures'](call) as { series: { values: number[] }[] }[];
    return newParents.series[0].values.at(-1)!;
  };
  const places = ['t1-o', 't1-o-2', 't1-o-3'];
  const [all, own, others] = places.map(thisMonth);
  school.families.push({ ...school.families[0], id: 'new', orgId: 't1-o-2', createdAt: new Date().toISOString() });
  expect(places.map(thisMonth)).toEqual([all + 1, own + 1, others]);
});
