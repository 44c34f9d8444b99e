import { act, render, screen } from '@testing-library/react';
import { AppStore } from '../../../services/AppStore';
import type { ParentRecord } from '../../../services/parents/ParentRecord';
import { ParentListStore } from './ParentListStore';
import { ParentRow } from './ParentRow';

const RED = 'rgb(255, 63, 86)';

test('the button of a parent is red while they are called', () => {
  render(<ParentRow parent={{ id: 'f1', name: '李建军' } as ParentRecord} store={new ParentListStore(0)} />);
  const button = screen.getByRole('button', { name: '呼叫李建军' });
  act(() => AppStore.setIsCalling({ key: 'f1', name: '李建军' }));
  expect(button.innerHTML).toContain(RED);
  act(AppStore.clearIsCalling);
  expect(button.innerHTML).not.toContain(RED);
});
