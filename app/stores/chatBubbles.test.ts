import { type ChatBubble, place } from './chatBubbles';

const MINUTE = 60_000;

const bubble = (id: string, time: number, fields: object = {}) =>
  ({ id, time: `${time}`, renderTime: true, type: 'text', content: id, ...fields }) as ChatBubble;

const labels = (bubbles: ChatBubble[]) => bubbles.map(({ id, renderTime }) => (renderTime ? `(${id})` : id)).join(' ');

const placed = (...times: [string, number][]) => {
  const bubbles: ChatBubble[] = [];
  for (const [id, time] of times) place(bubbles, bubble(id, time));
  return bubbles;
};

test.each<[string, [string, number][], string]>([
  [
    'a little less than five minutes apart',
    [
      ['a', 0],
      ['b', 5 * MINUTE - 1],
    ],
    '(a) b',
  ],
  [
    'exactly five minutes apart',
    [
      ['a', 0],
      ['b', 5 * MINUTE],
    ],
    '(a) (b)',
  ],
  [
    'an older one comes later',
    [
      ['b', 6 * MINUTE],
      ['c', 7 * MINUTE],
      ['a', 2 * MINUTE],
    ],
    '(a) b c',
  ],
])('time labels: %s', (_, times, expected) => {
  expect(labels(placed(...times))).toBe(expected);
});

test('the copy of the service takes the place of the bubble that waited; the others stay the same objects', () => {
  const bubbles = placed(['a', 0], ['mine', MINUTE], ['c', 2 * MINUTE]);
  const [first, , last] = bubbles;
  place(bubbles, bubble('service', MINUTE + 5, { localId: 'mine' }));
  expect(labels(bubbles)).toBe('(a) service c');
  expect(bubbles[0]).toBe(first);
  expect(bubbles[2]).toBe(last);
  place(bubbles, bubble('mine', MINUTE, { sendStatus: 0 }));
  expect(labels(bubbles)).toBe('(a) service c');
});

test('a line that has arrived stays above the one that is still under way, though the service was slow', () => {
  const bubbles: ChatBubble[] = [];
  for (const [id, time] of Object.entries({ first: 1, second: 2 })) place(bubbles, bubble(id, time, { sendStatus: 0 }));
  place(bubbles, bubble('arrived', 3, { localId: 'first', sendStatus: 1 }));
  expect(labels(bubbles)).toBe('(arrived) second');
});
