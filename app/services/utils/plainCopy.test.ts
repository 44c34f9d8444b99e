import { plainAddress, plainCopy, plainText } from './plainCopy';

test('live objects and circles become text instead of failures', () => {
  class Conversation {
    messages = [this];
  }
  const circle: Record<string, unknown> = { title: '王静' };
  circle.self = circle;
  expect(plainCopy({ conversation: new Conversation(), onSelect: function pick() {}, circle })).toEqual({
    conversation: '[Conversation]',
    onSelect: '[pick]',
    circle: { title: '王静', self: '[…]' },
  });
});

test('secrets are replaced wherever they stand, a refusal keeps its code', () => {
  const request = { phone: '138', code: '123456', codeNumber: '123456', data: [{ sipPwd: 'x', token: 'y' }] };
  expect(plainCopy(request)).toEqual({ phone: '138', code: '***', codeNumber: '***', data: [{ sipPwd: '***', token: '***' }] });
  expect(plainText('{"code":3,"password":"digest"}')).toBe('{"code":3,"password":"***"}');
  expect(plainAddress('ws://school/ws?type=a&token=abc&x=1')).toBe('ws://school/ws?type=a&token=***&x=1');
});
