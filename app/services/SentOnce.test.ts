import { AxiosError, type AxiosResponse } from 'axios';
import { SentOnce, sentOncePer } from './SentOnce';

const refusal = new AxiosError('refused', undefined, undefined, undefined, { status: 400 } as AxiosResponse);
const lost = new AxiosError('timeout');

function open() {
  const made = [{ id: 'old' }];
  let isOffline = false;
  const list = async () => {
    if (isOffline) throw lost;
    return [...made];
  };
  const sent = new SentOnce(list, ([{ id }]) => id);
  /** The platform takes it, and the reply does not arrive. */
  const takeAndLose = async (): Promise<string> => {
    made.push({ id: `new-${made.length}` });
    throw lost;
  };
  return { made, sent, takeAndLose, setOffline: (now: boolean) => (isOffline = now) };
}

test('what arrived without a reply is found at once', async () => {
  const { sent, takeAndLose } = open();
  expect(await sent.send(takeAndLose)).toBe('new-1');
});

test('as long as nobody can tell whether it arrived, nothing is sent again', async () => {
  const { made, sent, takeAndLose, setOffline } = open();
  const takeAndGoOffline = () => {
    setOffline(true);
    return takeAndLose();
  };
  await expect(sent.send(takeAndGoOffline)).rejects.toBe(lost);
  await expect(sent.send(takeAndLose)).rejects.toBe(lost);
  setOffline(false);
  expect(await sent.send(takeAndLose)).toBe('new-1');
  expect(made).toHaveLength(2);
});

test('what was refused, or never arrived, can be sent again', async () => {
  const { sent } = open();
  for (const failure of [refusal, lost]) await expect(sent.send(() => Promise.reject(failure))).rejects.toBe(failure);
  expect(await sent.send(async () => 'sent')).toBe('sent');
});

test('after one that never arrived, another one is sent although there is something like it already', async () => {
  const library = new Set(['13900139000']);
  const sendingOf = sentOncePer(
    (phone: string) =>
      new SentOnce(
        async () => (library.has(phone) ? [{ id: phone }] : []),
        () => 'found',
      ),
  );
  await expect(sendingOf('13500135000').send(() => Promise.reject(lost))).rejects.toBe(lost);
  expect(await sendingOf('13900139000').send(async () => 'sent')).toBe('sent');
  library.add('13500135000');
  expect(await sendingOf('13500135000').send(async () => 'sent')).toBe('found');
});
