import { CallFormStore } from './CallFormStore';

globalThis.answerRequest = async (config) => ({ status: 200, statusText: '', headers: {}, data: null, config });

test.each([true, false])('a call of which nobody has written anything down can be written about', async (isStu) => {
  const { callContent } = new CallFormStore({ item: { id: 'c', callRecordId: 'c' }, isStu });
  await expect(callContent.load()).resolves.toEqual({ isRead: true, isGone: false });
  expect(callContent.data).toEqual({});
});
