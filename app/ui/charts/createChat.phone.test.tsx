import { act, render, screen } from '@testing-library/react-native';
import { type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';
import { createChat } from './createChat';

const mockInjected = jest.fn();

function MockPage({ ref, ...props }: { ref: Ref<unknown> }) {
  useImperativeHandle(ref, () => ({ injectJavaScript: mockInjected }));
  return <View testID="page" {...props} />;
}

jest.mock('../../native/WebPage', () => ({ WebPage: MockPage }));

/** What the page's own script is given. */
function received() {
  const events: object[] = [];
  const window = { dispatchEvent: ({ data }: { data: object }) => events.push(data) };
  for (const [script] of mockInjected.mock.calls) new Function('window', 'Event', script)(window, class {});
  mockInjected.mockClear();
  return events;
}

test('every load of the page is followed by the newest props, also after the phone has ended it', async () => {
  const Chat = createChat<{ panel: string }>('');
  const { rerender } = render(<Chat panel="1" />);
  const finish = async () => act(async () => (await screen.findByTestId('page')).props.onLoadEnd());

  await screen.findByTestId('page');
  rerender(<Chat panel={'2</script>"'} />);
  expect(received()).toEqual([]);
  await finish();
  expect(received()).toEqual([{ panel: '2</script>"' }]);

  rerender(<Chat panel={'2</script>"'} style={{ height: 1 }} />);
  expect(received()).toEqual([]);
  rerender(<Chat panel="3" />);
  expect(received()).toEqual([{ panel: '3' }]);

  const { onContentProcessDidTerminate, onRenderProcessGone } = screen.getByTestId('page').props;
  for (const end of [onContentProcessDidTerminate, onRenderProcessGone]) {
    act(() => end());
    expect(received()).toEqual([]);
    await finish();
    expect(received()).toEqual([{ panel: '3' }]);
  }
});
