import { act, render } from '@testing-library/react';
import { Unfinished, WhenNothingIsLost } from './AskToLeave';

test('the prompt of an update comes once all is quiet, makes way for a call, and comes again', () => {
  jest.useFakeTimers();
  let isBusy = true;
  const { container } = render(
    <>
      <Unfinished when={() => isBusy} />
      <WhenNothingIsLost>立即更新</WhenNothingIsLost>
    </>,
  );
  const shownAfter = (seconds: number) => {
    act(() => jest.advanceTimersByTime(seconds * 1000));
    return container.textContent;
  };
  const turn = (busy: boolean) => {
    isBusy = busy;
  };
  expect(shownAfter(5)).toBe('');
  // An exam has ended, and its paper is about to be sent.
  turn(false);
  expect(shownAfter(0.5)).toBe('');
  turn(true);
  expect(shownAfter(5)).toBe('');
  for (const busy of [false, true, false]) {
    turn(busy);
    expect(shownAfter(2)).toBe(busy ? '' : '立即更新');
  }
  jest.useRealTimers();
});
