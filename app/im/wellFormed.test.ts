import { wellFormed } from './wellFormed';

test('a phone, which parses 500 levels at most, loses no conversation to one that has more', async () => {
  const client = {
    _parseConversationFromRawData: async (document: object) => document,
    _upsertConversationToCache: (document: object) => document,
    _dispatchConvMessage() {},
    _handleQueryResults: async (_answer: object): Promise<object[]> => [],
  };
  (wellFormed.onIMClientCreate as any)(client);
  const deep = `${'[{"a":'.repeat(500)}1${'}]'.repeat(500)}`;
  const data = `[{"objectId":"c1","name":"a \\"[{ b","managers":["u1"]},{"objectId":"c2","name":${deep},"members":["u1"]}]`;
  jest.spyOn(JSON, 'parse').mockImplementationOnce(() => {
    throw new RangeError('Maximum nesting level in JSON parser exceeded');
  });
  expect(await client._handleQueryResults({ convMessage: { results: { data } } })).toEqual([
    { objectId: 'c1', name: 'a "[{ b', managers: ['u1'] },
    { objectId: 'c2', name: expect.any(String) },
  ]);
});
