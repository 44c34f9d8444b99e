import { fireEvent, render } from '@testing-library/react';
import { observer } from 'mobx-react';
import { useBackKey } from './backKey';

const Menu = observer(({ onClose }: { onClose: () => void }) => {
  useBackKey(onClose);
  return null;
});

test('the back key closes a menu as it is now, also one that follows a store', () => {
  const [before, now] = [jest.fn(), jest.fn()];
  const { rerender } = render(<Menu onClose={before} />);
  rerender(<Menu onClose={now} />);
  fireEvent.keyUp(document.body, { key: 'Escape' });
  expect(now).toHaveBeenCalledTimes(1);
  expect(before).not.toHaveBeenCalled();
});
