import { act, render } from '@testing-library/react';
import { ImageView } from './ImageView';

/** Pictures that the browser was asked to load. */
const asked: { src: string; onerror: () => void }[] = [];

beforeEach(() => {
  asked.length = 0;
  window.Image = class {
    src = '';
    onerror = () => {};
    constructor() {
      asked.push(this);
    }
  } as unknown as typeof Image;
});

test('a picture that failed gives way to the fallback, until its address changes', () => {
  const { container, rerender } = render(<ImageView source={{ uri: '/gone.png' }} />);
  expect(container.innerHTML).toContain('/gone.png');
  act(() => asked.at(-1)!.onerror());
  expect(container.innerHTML).not.toContain('/gone.png');
  rerender(<ImageView source={{ uri: '/new.png' }} />);
  expect(container.innerHTML).toContain('/new.png');
});
