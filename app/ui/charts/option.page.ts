/** The page of one chart: it is started with what to draw, and then does what the app's messages say. */
import type { ECharts } from 'echarts';
import type { ChartStart, FromChart, ToChart } from './messages';

declare const echarts: typeof import('echarts');
declare const ReactNativeWebView: { postMessage: (text: string) => void };

const FONTS = '-apple-system, "PingFang SC", Roboto, "Noto Sans CJK SC", sans-serif';

const root = document.getElementById('root') ?? document.body.appendChild(document.createElement('div'));
const style = document.createElement('style');
style.textContent = 'html, body { height: 100%; background: transparent; }';
document.head.appendChild(style);
root.style.height = '100%';

let chart: ECharts;

const answer = (message: FromChart) => ReactNativeWebView.postMessage(escape(escape(JSON.stringify(message))));

const setBackground = (color: string) => {
  document.body.style.background = color;
};

function partsOf(option: Record<string, unknown>, properties?: string[]) {
  if (!properties) return option;
  const parts: typeof option = {};
  for (const name of properties) parts[name] = option[name];
  return parts;
}

function receive({ data }: Event & { data?: unknown }) {
  // Browsers also send messages of their own, which are objects.
  if (typeof data !== 'string') return;
  const message: ToChart = JSON.parse(unescape(data));
  if (message.types === 'SET_OPTION') {
    const { option, notMerge, lazyUpdate } = message.payload;
    chart.setOption(option, notMerge, lazyUpdate);
  }
  if (message.types === 'GET_OPTION') {
    const option = chart.getOption() as Record<string, unknown>;
    answer({ types: 'CALLBACK', uuid: message.uuid, payload: partsOf(option, message.properties) });
  }
  if (message.types === 'SET_BACKGROUND_COLOR') setBackground(message.color);
  if (message.types === 'CLEAR') chart.clear();
}

function startChart({ option, backgroundColor, legacyMode, canvas }: ChartStart) {
  setBackground(backgroundColor);
  const theme = { textStyle: { fontFamily: FONTS }, animation: !legacyMode };
  chart = echarts.init(root, theme, { renderer: canvas ? 'canvas' : 'svg' });
  if (option) chart.setOption(option);
  window.addEventListener('resize', () => chart.resize());
  // Android tells the document, iPhones and browsers the window.
  document.addEventListener('message', receive);
  window.addEventListener('message', receive);
}

Object.assign(window, { startChart });
