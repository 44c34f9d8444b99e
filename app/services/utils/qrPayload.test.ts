import { QrCodeType, readQrCode, writeQrCode } from './qrPayload';

test('a card is written as other phones read it', () => {
  expect(writeQrCode(QrCodeType.ADD_FRIEND, { id: 42 })).toBe('{"velkuQrCodeType":3,"payload":{"id":42}}');
});

const form = { formId: 'f1', QRcode: 'q1', velkuQrCodeType: 3, payload: 'other' };

test.each([
  [writeQrCode(QrCodeType.SCANNER_LOGIN, 'uid'), { velkuQrCodeType: 4, payload: 'uid' }],
  [JSON.stringify(form), { velkuQrCodeType: 1, payload: form }],
  ['{"velkuQrCodeType":"3","payload":{"id":42}}', undefined],
  ['{"velkuQrCodeType":3,"payload":""}', undefined],
  ['https://zavine.example', undefined],
  ['null', undefined],
  ['13800138001', undefined],
])('%s is read as %j', (text, expected) => expect(readQrCode(text)).toEqual(expected));
