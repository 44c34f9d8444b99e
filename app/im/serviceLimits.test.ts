import { mayLookUp, serviceLimits, timeForHistory } from './serviceLimits';

jest.useFakeTimers();

test('questions that the service would ignore wait, and a download leaves some to the chat that is opened next', async () => {
  const sent = jest.fn(async () => {});
  const client: any = { _send: sent };
  serviceLimits.onIMClientCreate!(client);
  const ask = () => client._send({ logsMessage: {} });
  let isDownloading = true;
  void (async () => {
    while (isDownloading) {
      await ask();
      await timeForHistory();
    }
  })();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(sent).toHaveBeenCalledTimes(50);
  isDownloading = false;

  for (let count = 0; count < 100; count++) void ask();
  await jest.advanceTimersByTimeAsync(0);
  expect(sent).toHaveBeenCalledTimes(110);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent).toHaveBeenCalledTimes(150);
});

test('in a lively chat what was read is told, but not more often than the service listens', async () => {
  const told = jest.fn(async () => {});
  const client: any = { _send: told, _doSendRead: () => client._send({ readMessage: {}, toArrayBuffer: () => new ArrayBuffer(50) }) };
  serviceLimits.onIMClientCreate!(client);
  for (let second = 0; second < 60; second++) {
    client._doSendRead();
    await jest.advanceTimersByTimeAsync(1000);
    if (!second) expect(told).toHaveBeenCalledTimes(1);
  }
  expect(told.mock.calls.length).toBeLessThan(30);
  told.mockClear();
  await jest.advanceTimersByTimeAsync(3000);
  expect(told).toHaveBeenCalledTimes(1);
});

test('a question about the list that was left open, because the other phone has asked so much, is asked again', async () => {
  const sent = jest.fn(async () => '答').mockRejectedValueOnce(new Error('Command Timeout [cmd:conv op:query]'));
  const client: any = { _send: sent };
  serviceLimits.onIMClientCreate!(client);
  const answer = client._send({ convMessage: { where: {} }, toArrayBuffer: () => new ArrayBuffer(50) });
  await jest.advanceTimersByTimeAsync(1000);
  expect([sent.mock.calls.length, mayLookUp()]).toEqual([1, false]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect([await answer, mayLookUp()]).toEqual(['答', true]);
});
