import { screenInFront } from '../../../navigation/NavigationService';
import { onAppEvent } from '../../../services/notices/appEvents';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { type ScoreBook, ScoreDetailStore } from './ScoreDetailStore';

jest.mock('../../../navigation/NavigationService', () => ({ screenInFront: jest.fn(() => ({ goBack: jest.fn() })) }));
jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn() }));

test('a deleted score closes its own detail, not what a notice has opened below the question', async () => {
  const deleteScore = jest.fn(() => Promise.resolve());
  new ScoreDetailStore('1', { deleteScore, event: 'ScoreListShouldRefresh' } as unknown as ScoreBook).askToDelete();
  const [detail] = jest.mocked(screenInFront).mock.results;
  jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  await new Promise((resolve) => setTimeout(resolve));
  expect(deleteScore).toHaveBeenCalledWith('1');
  expect(detail.value.goBack).toHaveBeenCalled();
});

test('a score that a colleague has deleted leaves the list, whether it is looked at or deleted again', async () => {
  const refuse = () => Promise.reject(new Error('该成绩不存在或已删除'));
  const book = { getScoreDetail: refuse, deleteScore: refuse, event: 'ScoreListShouldRefresh' } as unknown as ScoreBook;
  const reload = jest.fn();
  onAppEvent('ScoreListShouldRefresh', reload);
  const store = new ScoreDetailStore('1', book);
  await store.scoreInfo.load();
  expect(reload).toHaveBeenCalledTimes(1);
  store.askToDelete();
  jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  await new Promise((resolve) => setTimeout(resolve));
  expect(reload).toHaveBeenCalledTimes(2);
});
