import { act, render } from '@testing-library/react';
import { createRef, type Ref, useEffect, useImperativeHandle } from 'react';
import { type Chart, ChartWebView } from './ChartWebView';

const mockChart = { setOption: jest.fn(), getOption: jest.fn(), clear: jest.fn(), resize: jest.fn() };

interface MockPageProps {
  ref: Ref<unknown>;
  injectedJavaScript: string;
  onLoadEnd: () => void;
  onMessage: (event: { nativeEvent: { data: string } }) => void;
}

const run = (script: string) => new Function(script)();

/** The page's script runs for real, in this window. */
function MockPage({ ref, injectedJavaScript, onLoadEnd, onMessage }: MockPageProps) {
  useImperativeHandle(ref, () => ({
    injectJavaScript: run,
    postMessage: (data: string) => window.dispatchEvent(new MessageEvent('message', { data })),
  }));
  useEffect(() => {
    const postMessage = (data: string) => onMessage({ nativeEvent: { data } });
    Object.assign(window, { echarts: { init: () => mockChart }, ReactNativeWebView: { postMessage } });
    run(injectedJavaScript);
    onLoadEnd();
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return null;
}

jest.mock('../../native/WebPage', () => ({ WebPage: MockPage }));
jest.mock('./chartLibrary', () => ({ chartLibrary: ';' }));

const optionOf = (text: string) => ({ title: { text } });
const drawn = () => mockChart.setOption.mock.calls.map(([option]) => option);

test('names arrive as they are; another option is drawn when the page is told of it; each question gets its own answer', async () => {
  const chart = createRef<Chart>();
  const hostile = optionOf('"</script>\u2028\\\'%22%u4e00王\ud83d');
  const onData = jest.fn();
  const { rerender } = render(<ChartWebView ref={chart} option={hostile} onData={onData} />);
  await act(async () => {});
  expect(drawn()).toEqual([hostile]);

  rerender(<ChartWebView ref={chart} option={optionOf('2')} onData={onData} />);
  expect(drawn()).toHaveLength(1);
  chart.current!.clear();
  chart.current!.setOption(optionOf('2'));
  expect(mockChart.clear).toHaveBeenCalledTimes(1);
  expect(drawn()[1]).toEqual(optionOf('2'));

  mockChart.getOption.mockReturnValue({ title: ['王'], series: [1] });
  const [whole, part] = [jest.fn(), jest.fn()];
  chart.current!.getOption(whole);
  chart.current!.getOption(part, ['series']);
  expect(whole.mock.calls).toEqual([[{ title: ['王'], series: [1] }]]);
  expect(part.mock.calls).toEqual([[{ series: [1] }]]);

  const { postMessage } = (window as unknown as { ReactNativeWebView: { postMessage: (text: string) => void } }).ReactNativeWebView;
  for (const text of ['', '{', 'null', '{"types":"CALLBACK","uuid":"_1"}', '{"types":"DATA","payload":"%25u738B"}']) postMessage(text);
  expect(onData.mock.calls).toEqual([['王']]);
});
