import { Modal } from '@ant-design/react-native';
import { DeleteRulesStore } from './PreScheduleBatchDelScreen';
import { TimetableType } from './ruleBook';

jest.mock('../../../navigation/NavigationService', () => ({ screenInFront: () => ({ goBack: jest.fn() }) }));

const asked = jest.spyOn(Modal, 'alert').mockReturnValue(1);

test.each([
  [false, ['get', 'delete']],
  [null, ['get']],
])('whether slots of the teacher’s own would be skipped: %s', async (skips, sent) => {
  const methods: string[] = [];
  globalThis.answerRequest = async (config) => {
    methods.push(config.method!);
    return { data: config.method === 'get' ? skips : null, status: 200, statusText: '', headers: {}, config };
  };
  const slot = { date: '2027-01-04', startTime: '08:00', endTime: '08:45', teacherId: 'u1', scheduleId: 'rule' };
  const store = new DeleteRulesStore({ ...slot, type: TimetableType.chosen });
  store.setStartDate(new Date());
  store.setEndDate(new Date());
  void store.submit();
  const buttons = asked.mock.lastCall![2] as { text: string; onPress: () => void }[];
  buttons.find(({ text }) => text === '确定')!.onPress();
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(methods).toEqual(sent);
});
