import { fireEvent, render, screen } from '@testing-library/react';
import { TagChoice } from './TagChoice';
import { TagFields } from './TagFields';

const groups = [
  { id: 'g1', name: '意向', isMultiple: false, style: '{"color":" #111 ","backgroundColor":"#eee"}', tags: tagsOf('高 中 低 无') },
  { id: 'g2', name: '关注', isMultiple: true, style: '', tags: tagsOf('师资 价格') },
];

function tagsOf(names: string) {
  return names.split(' ').map((name) => ({ id: `id-${name}`, name }));
}

function open(...[atFirst, loose]: ConstructorParameters<typeof TagChoice>) {
  const choice = new TagChoice(atFirst, loose);
  choice.setTagsData(groups);
  render(<TagFields choice={choice} />);
  return choice;
}

/** Taps the last match, because "无标签" repeats the names of the groups below their tags. */
const tap = (...names: string[]) => names.forEach((name) => fireEvent.click(screen.getAllByText(name).at(-1)!));

const chosen = () =>
  screen
    .getAllByRole('button')
    .filter((tag) => tag.getAttribute('aria-selected') === 'true')
    .map((tag) => tag.textContent);

test.each([
  ['a group for one tag moves its pick', ['高', '中'], ['中']],
  ['and gives it back', ['高', '高'], []],
  ['another group takes several', ['师资', '价格', '高'], ['高', '师资', '价格']],
  ['a group with a picked tag is not marked as without', ['师资', '关注', '意向'], ['师资', '意向']],
  ['nor are all', ['师资', '意向', '全部'], ['师资', '意向']],
  ['a marked group takes no tags', ['意向', '高', '师资'], ['师资', '意向']],
  ['all groups stand alone', ['意向', '关注', '全部', '师资'], ['全部']],
  ['until one is marked', ['全部', '关注'], ['关注']],
  ['and can be given back', ['全部', '全部', '高'], ['高']],
])('%s', (_, taps, left) => {
  open();
  tap(...taps);
  expect(chosen()).toEqual(left);
});

test('a loose choice takes several tags of every group', () => {
  open({}, true);
  tap('高', '中');
  expect(chosen()).toEqual(['高', '中']);
});

test('tags after the third are shown once their group is opened out', () => {
  const { result } = open();
  expect(result.tags).toEqual({});
  expect(screen.queryByText('无')).toBeNull();
  expect(screen.queryByLabelText('展开关注')).toBeNull();
  fireEvent.click(screen.getByLabelText('展开意向'));
  tap('无');
  expect(chosen()).toEqual(['无']);
});

test('what was chosen is found again, except what no longer exists', () => {
  const choice = open();
  tap('高', '关注');
  const { tags, noTags, noAll } = choice.result;
  expect([noTags, noAll]).toEqual([['g2'], false]);
  expect(tags).toEqual({
    g1: [{ id: 'id-高', name: '高', parentTagId: 'g1', style: groups[0].style, color: '#111', backgroundColor: '#eee' }],
  });
  const next = new TagChoice({ tags: { gone: [{ ...tags.g1[0], id: 'gone' }], other: tags.g1 }, noTags: ['g2', 'gone'] });
  next.setTagsData(groups);
  expect(next.result).toEqual(choice.result);
});

test('a choice is also found again where the platform writes ids as numbers', () => {
  const tag = { id: '12', name: '低', parentTagId: '1', style: '', color: '', backgroundColor: '' };
  const choice = new TagChoice({ tags: { 1: [tag] }, noTags: ['2'] });
  const numbered = (id: number, tagId: number) =>
    ({ ...groups[0], id, tags: [{ id: tagId, name: '低' }] }) as unknown as (typeof groups)[0];
  choice.setTagsData([numbered(1, 12), numbered(2, 21)]);
  render(<TagFields choice={choice} />);
  expect(choice.picked).toHaveLength(1);
  expect(choice.result.noTags).toEqual(['2']);
  expect(chosen()).toHaveLength(2);
});

test('all groups are sent by their ids, and come back as one mark', () => {
  const all = { tags: {}, noTags: ['g1', 'g2'], noAll: true };
  expect(open({ noTags: ['g1'], noAll: true }).result).toEqual(all);
  expect(chosen()).toEqual(['全部']);
});

test('groups that did not load leave the filter as it came, or empty after a reset', () => {
  const before = { tags: open({ tags: [{ id: 'id-高', parentTagId: 'g1' }] }).result.tags, noTags: ['g2'], noAll: true };
  const choice = new TagChoice(before);
  expect(choice.result).toEqual(before);
  choice.clearSelection();
  expect(choice.result).toEqual({ tags: {}, noTags: [], noAll: false });
});
