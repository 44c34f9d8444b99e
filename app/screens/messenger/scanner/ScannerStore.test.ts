import { ConversationUtils } from '../../../im/ConversationUtils';
import { navigate } from '../../../navigation/NavigationService';
import { QrCodeType, writeQrCode } from '../../../services/utils/qrPayload';
import { openConversation } from '../../../stores/openChat';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { ScannerStore } from './ScannerStore';

jest.mock('expo-clipboard', () => ({}));
jest.mock('../../../native/readCode', () => ({}));
jest.mock('../../../native/photos', () => ({}));
jest.mock('../../../navigation/NavigationService', () => ({
  navigate: jest.fn(),
  screenInFront: () => ({ isInFront: () => true, goBack: jest.fn() }),
}));
jest.mock('../../../stores/openChat', () => ({ openConversation: jest.fn() }));
jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn(({ onBackKey }) => onBackKey()) }));

const scan = (data: string) => new ScannerStore().qrcodeReceived({ data });

const groupIs = (group: object | undefined) =>
  jest.spyOn(ConversationUtils, 'getScannedGroup').mockImplementation(async () => {
    if (!group) throw new Error('网络开小差了，请稍后再试');
    return group as never;
  });

beforeEach(() => {
  jest.clearAllMocks();
  globalThis.userInfo = { userId: 'me' } as typeof userInfo;
});

const form = { formId: 'f', QRcode: 'q' };

test.each([
  ['a form', JSON.stringify(form), 'PreviewFormDetailScreen', form],
  ['a form with a kind of its own', JSON.stringify({ ...form, velkuQrCodeType: 3, payload: 1 }), 'PreviewFormDetailScreen', form],
  ['a person', writeQrCode(QrCodeType.ADD_FRIEND, { id: 'u2' }), 'MyQRCodeResultScreen', { payload: { id: 'u2' } }],
  ['a web login', writeQrCode(QrCodeType.SCANNER_LOGIN, 'w1'), 'ScannerLoginScreen', { uid: 'w1' }],
])('%s opens its screen', async (_, text, route, params) => {
  await scan(text);
  expect(navigate).toHaveBeenCalledWith(route, params);
});

test.each(['https://example.com', '42', 'null', '{"velkuQrCodeType":5,"payload":1}', '{"velkuQrCodeType":3}'])(
  '%s is shown as a text',
  async (content) => {
    await scan(content);
    expect(ModalAlert).toHaveBeenCalledWith(expect.objectContaining({ content }));
  },
);

test('the scanner rests while a text is shown, and reads on when the back key has closed it', async () => {
  let pressBackKey = () => {};
  jest.mocked(ModalAlert).mockImplementationOnce(({ onBackKey }) => (pressBackKey = onBackKey!));
  const store = new ScannerStore();
  const shown = store.qrcodeReceived({ data: '42' });
  await Promise.resolve();
  expect(store.isShowScannerLine).toBe(false);
  pressBackKey();
  await shown;
  expect(store.isShowScannerLine).toBe(true);
});

describe('a group', () => {
  const code = writeQrCode(QrCodeType.JOIN_GROUP, { needVerify: false, conversationId: 'g' });

  test('that the user belongs to opens its chat', async () => {
    groupIs({ members: ['me'] });
    await scan(code);
    expect(openConversation).toHaveBeenCalled();
  });

  test.each([
    [true, 'QRCodeJoinVerifyONScreen'],
    [undefined, 'QRCodeJoinVerifyOFFScreen'],
  ])('is joined as it is now, not as it was when the code was made (%s)', async (needVerify, route) => {
    groupIs({ members: [], needVerify });
    await scan(code);
    expect(navigate).toHaveBeenCalledWith(route, { conversationId: 'g' });
  });

  test('opens nothing without a link', async () => {
    groupIs(undefined);
    await scan(code);
    for (const opened of [navigate, openConversation, ModalAlert]) expect(opened).not.toHaveBeenCalled();
  });
});
