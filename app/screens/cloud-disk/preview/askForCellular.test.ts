import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { askForCellular } from './askForCellular';

jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ...jest.requireActual('../../../ui/dialogs/ModalAlert'), ModalAlert: jest.fn() }));

async function ask(type: NetInfoStateType) {
  jest.mocked(ModalAlert).mockClear();
  jest.spyOn(NetInfo, 'fetch').mockResolvedValue({ type } as NetInfoState);
  await askForCellular();
  return jest.mocked(ModalAlert).mock.calls[0]?.[0];
}

test('only a cellular network is asked about, until it was agreed to', async () => {
  await StorageHelper.clear();
  expect(await ask(NetInfoStateType.wifi)).toBeUndefined();
  (await ask(NetInfoStateType.cellular))!.cancelOnPress!();
  const question = await ask(NetInfoStateType.cellular);
  expect(question).toMatchObject({ title: '网络提醒' });
  question!.onPress!();
  expect(await ask(NetInfoStateType.cellular)).toBeUndefined();
});
