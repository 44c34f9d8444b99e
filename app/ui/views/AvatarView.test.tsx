import { render } from '@testing-library/react';
import { AvatarView } from './AvatarView';

test.each([
  ['欧阳晨曦', '晨曦'],
  ['李', '李'],
  ['王😀', '王😀'],
  ['', ''],
])('%s is shown as "%s"', (name, text) => {
  expect(render(<AvatarView name={name} />).container.textContent).toBe(text);
});
