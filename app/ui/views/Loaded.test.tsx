import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { PageInView } from '../tabs/OnPageView';
import { Loaded } from './Loaded';

let answers: (string | undefined)[] = [];

/** A store whose request may fail: then it keeps what it had. */
function Detail({ isInView = true, loadsOnFocus }: { isInView?: boolean; loadsOnFocus?: boolean }) {
  const [name, setName] = useState<string>();
  const load = async () => setName((before) => answers.shift() ?? before);
  return (
    <PageInView value={isInView}>
      <Loaded data={name} load={load} loadsOnFocus={loadsOnFocus}>
        {(loaded) => <Text>{loaded}</Text>}
      </Loaded>
    </PageInView>
  );
}

const text = () => document.body.textContent;

test('what did not load says so, and is asked for by the button and by whoever returns', async () => {
  answers = [undefined, undefined, '李明', '王静'];
  const { rerender } = render(<Detail />);
  expect(text()).toBe('');
  await act(async () => {});
  expect(text()).toBe('内容没有加载出来重新加载');
  await act(async () => void fireEvent.click(screen.getByText('重新加载')));
  expect(text()).toBe('内容没有加载出来重新加载');

  const turn = async (props: object) => {
    await act(async () => rerender(<Detail {...props} isInView={false} />));
    await act(async () => rerender(<Detail {...props} />));
  };
  await turn({});
  expect(text()).toBe('李明');
  await turn({});
  expect(text()).toBe('李明');
  await turn({ loadsOnFocus: true });
  expect(text()).toBe('王静');
});
