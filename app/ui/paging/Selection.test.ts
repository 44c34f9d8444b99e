import { Selection } from './Selection';

const [one, two, three] = [1, 2, 3].map((id) => ({ id }));

test('everything shown is ticked, or nothing at all', () => {
  const selection = new Selection<{ id: number }>();
  selection.toggle(three);
  selection.toggleAll([one, two]);
  expect(selection.rows).toEqual([three, one, two]);
  selection.remove([one.id]);
  expect(selection.hasAll([one, two])).toBe(false);
  selection.toggleAll([one, two]);
  expect(selection.rows).toEqual([three, two, one]);
  selection.toggleAll([one, two]);
  expect(selection.rows).toEqual([]);
  expect(selection.hasAll([])).toBe(false);
});
