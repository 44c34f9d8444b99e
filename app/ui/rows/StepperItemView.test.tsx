import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { StepperItemView } from './StepperItemView';

function Host({ max, heard }: { max: number; heard: (count: unknown) => void }) {
  const [count, setCount] = useState<string | number>(1);
  const onChange = (next: string | number) => {
    heard(next);
    setCount(next);
  };
  return <StepperItemView label="数量" min={1} max={max} value={count} onChange={onChange} />;
}

test('what is typed above the most becomes the most, unless something else was typed since', () => {
  jest.useFakeTimers();
  const heard = jest.fn();
  render(<Host max={5} heard={heard} />);
  const field = () => screen.getByLabelText<HTMLInputElement>('数量');
  const type = (value: string) => fireEvent.change(field(), { target: { value } });

  type('8');
  act(() => void jest.advanceTimersByTime(400));
  type('3');
  act(() => void jest.advanceTimersByTime(600));
  expect(field().value).toBe('3');
  type('8');
  act(() => void jest.advanceTimersByTime(600));
  expect(field().value).toBe('5');
  expect(heard).toHaveBeenLastCalledWith(5);

  fireEvent.click(screen.getByLabelText('减少数量'));
  expect(field().value).toBe('4');
  type('');
  expect([field().value, heard.mock.lastCall]).toEqual(['', [0]]);
  type('1.5');
  expect([field().value, heard.mock.lastCall]).toEqual(['1.5', [1.5]]);
  jest.useRealTimers();
});

test('a pasted number may have its commas', () => {
  const heard = jest.fn();
  render(<Host max={9999} heard={heard} />);
  fireEvent.change(screen.getByLabelText('数量'), { target: { value: '1,500' } });
  expect(heard).toHaveBeenLastCalledWith(1500);
});
