import { goBack } from '../../../navigation/NavigationService';
import { PanelApi, type PanelInstance } from './api';
import { PanelCategory } from './PanelCategory';
import { ReportFormDetailStore } from './ReportFormDetailStore';
import { ReportSortStore } from './ReportSortStore';

jest.mock('../../../navigation/NavigationService', () => {
  const back = jest.fn();
  return { goBack: back, screenInFront: () => ({ goBack: back }) };
});

const panels = ['招生看板', '教学看板', '财务看板'].map((controlPanelName, index) => ({
  controlPanelId: `p${index + 1}`,
  controlPanelName,
  category: PanelCategory.ORGANIZATIONAL,
}));

test('the page in view is told to load again after every visit to another screen', async () => {
  const asked = jest.spyOn(PanelApi, 'getSelfControl').mockResolvedValue(panels);
  const setParams = jest.fn();
  const store = new ReportFormDetailStore('OrgReport', setParams);
  const told = () =>
    store.panelTypes.map(({ isPageHide, isRefreshData }) => `${isPageHide ? 'shown' : '-'} ${isRefreshData ? 'again' : '-'}`);
  store.willFocus();
  await store.fetchData();
  expect(asked).toHaveBeenCalledWith('organizational');
  expect(told()).toEqual(['shown -', '- -', '- -']);

  store.onChangeTab(2);
  expect(told()).toEqual(['- -', '- -', 'shown -']);
  expect(setParams).toHaveBeenLastCalledWith({ controlId: 'p3', controlName: '财务看板' });

  for (let visit = 1; visit <= 2; visit++) {
    store.didBlur();
    expect(told()).toEqual(['- -', '- -', '- -']);
    store.willFocus();
    expect(told()).toEqual(['- -', '- -', '- again']);
  }
  store.startTimer();
  expect(told()).toEqual(['- -', '- -', 'shown -']);
});

test.each([
  ['undragged rows keep their places', undefined, [0, 6, 7], {}, true],
  ['dragged rows are sent as they were loaded, with their new places', [2, 0, 1], [1, 2, 0], true, true],
  ['an answer with content is no success', [2, 0, 1], [1, 2, 0], { message: '保存失败' }, false],
])('%s', async (_case, dragged, orders, reply, isLeft) => {
  const rows = [0, 6, 7].map((order) => ({ instId: `i${order}`, name: `图表${order}`, ...(order && { order }) })) as PanelInstance[];
  jest.spyOn(PanelApi, 'getExampleList').mockResolvedValue({ panelInstDtos: rows });
  const sent = jest.spyOn(PanelApi, 'setExampleList').mockResolvedValue(reply);
  jest.mocked(goBack).mockClear();

  const store = new ReportSortStore('p1');
  await store.controlDataFetch();
  if (dragged) store.currentOrder(dragged.map((place) => rows[place]));
  await store.submitControlData();
  expect(sent).toHaveBeenLastCalledWith({
    controlPanelId: 'p1',
    panelInstOrderForms: rows.map(({ instId }, index) => ({ instId, order: orders[index] })),
  });
  expect(goBack).toHaveBeenCalledTimes(isLeft ? 1 : 0);
});
