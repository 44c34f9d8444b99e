import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { DynamicForm } from '../../forms/DynamicForm';
import type { FormObject } from '../../forms/FormObject';
import { setScreens } from '../window/screens';
import { RadioGroupField } from './RadioGroupField';
import { RouteSelectField } from './RouteSelectField';

const navigate = jest.fn();
setScreens({ navigate, screenInFront: () => ({ isInFront: () => true, onLeave: () => () => {} }) });

test('both rows are fields of the form that they stand in', () => {
  const form = createRef<FormObject>();
  const callback = jest.fn();
  render(
    <DynamicForm ref={form}>
      <RadioGroupField
        id="gender"
        title="性别"
        initialValue={1}
        data={[
          { label: '男', value: 1 },
          { label: '女', value: 0 },
        ]}
      />
      <RouteSelectField id="owner" label="负责人" page="SelectMemberScreen" pageProps={{ limitNum: 1 }} callback={callback} />
    </DynamicForm>,
  );
  expect(screen.getByRole('radio', { name: '男' }).getAttribute('aria-checked')).toBe('true');
  fireEvent.click(screen.getByText('女'));

  fireEvent.click(screen.getByText('负责人'));
  const [page, params] = navigate.mock.lastCall as [string, { callback: (...chosen: unknown[]) => void }];
  expect([page, params]).toEqual(['SelectMemberScreen', { limitNum: 1, callback: expect.any(Function) }]);
  act(() => params.callback('7', '王静', '数学组'));
  screen.getByText('王静');
  expect(callback).toHaveBeenCalledWith('7', '王静', ['数学组']);
  expect(form.current!.getFieldsValue()).toEqual({ gender: 0, owner: '7' });
});
