/** The page of a report, with its charts one below the other. All texts of the platform are inserted as text, never as HTML. */
import type { ECharts, EChartsOption } from 'echarts';
import type { PanelFigures } from './api';
import type { ReportChartProps } from './ReportChartView';

declare const echarts: typeof import('echarts');

interface SentSeries {
  name: string;
  values: (number | null)[] | null;
}

interface SentFigures extends Omit<PanelFigures, 'names' | 'series'> {
  names: string[] | null;
  series: SentSeries[] | null;
}

const PATIENCE = 10000;
/** More than these are turned like pages, or they would cover the chart. */
const MOST_IN_LEGEND = 8;
const COLOURS = ['#17AAFF', '#FFB84D', '#5FC98B', '#8B8DFA', '#FF8A80', '#35D4D4', '#C3A6FF', '#B8C4CE'];
const GREY = '#888888';
const LINE = '#f0f0f0';

const STYLE = `
  body { background: #f5f5f9; color: #333333; font-family: -apple-system, "PingFang SC", Roboto, "Noto Sans CJK SC", sans-serif; }
  section { margin: 10px; padding: 14px 12px 10px; border-radius: 8px; background: #ffffff; }
  h2 { margin: 0; font-size: 15px; line-height: 20px; overflow-wrap: anywhere; }
  section div { height: 240px; }
  p { margin: 0; padding: 40vh 20px 0; color: ${GREY}; font-size: 14px; text-align: center; }
`;

const root = document.getElementById('root')!;
let props: Partial<ReportChartProps> = {};
let charts: ECharts[] = [];
let request: XMLHttpRequest | undefined;
let hasFailed = false;

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, text = '') {
  const made = document.createElement(name);
  made.textContent = text;
  return made;
}

function clear() {
  charts.forEach((chart) => chart.dispose());
  charts = [];
  root.textContent = '';
}

function say(text: string) {
  clear();
  root.appendChild(element('p', text));
}

/** A few long names stand in several lines; of many, those that have room are shown. */
function inLines(names: string[]) {
  const room = (window.innerWidth - 90) / names.length;
  return room > 36 ? { interval: 0, width: room - 4, overflow: 'break' as const } : {};
}

/** The platform leaves out empty lists, and counts of 0. A share is missing where there was nothing to count. */
function complete({ names, series, ...rest }: SentFigures): PanelFigures {
  const nothing = rest.unit === '%' ? null : 0;
  const shown = names ?? [];
  const complement = ({ name, values }: SentSeries) => ({ name, values: shown.map((_, index) => values?.[index] ?? nothing) });
  return { ...rest, names: shown, series: (series ?? []).map(complement) };
}

function optionOf({ kind, unit, names, series }: PanelFigures): EChartsOption {
  const entries = kind === 'pie' ? names : series;
  const common: EChartsOption = {
    color: COLOURS,
    // The other way to draw the tooltip would insert HTML.
    tooltip: { renderMode: 'richText', confine: true, trigger: kind === 'pie' ? 'item' : 'axis' },
    legend: {
      show: kind === 'pie' || series.length > 1,
      type: entries.length > MOST_IN_LEGEND ? 'scroll' : 'plain',
      ...{ bottom: 0, icon: 'circle', itemWidth: 8, itemHeight: 8 },
    },
  };
  if (kind === 'pie') {
    const data = names.map((name, index) => ({ name, value: series[0]?.values[index] ?? 0 }));
    const label = { formatter: ({ percent = 0 }) => `${Math.round(percent)}%`, color: GREY };
    return { ...common, series: [{ type: 'pie', name: series[0]?.name, radius: ['36%', '60%'], center: ['50%', '42%'], data, label }] };
  }
  const isRanking = kind === 'ranking';
  const ofNames = {
    type: 'category' as const,
    data: names,
    inverse: isRanking,
    axisTick: { show: false },
    axisLine: { lineStyle: { color: LINE } },
    axisLabel: { color: GREY, ...(isRanking ? { width: 80, overflow: 'truncate' as const } : inLines(names)) },
  };
  const ofValues = {
    type: 'value' as const,
    name: unit,
    nameTextStyle: { color: GREY },
    minInterval: series.every(({ values }) => values.every((value) => Number.isInteger(value ?? 0))) ? 1 : 0,
    splitLine: { lineStyle: { color: LINE } },
    axisLabel: { color: GREY },
  };
  return {
    ...common,
    grid: { left: 4, right: isRanking ? 40 : 8, top: 8, bottom: series.length > 1 ? 28 : 4, outerBoundsMode: 'same' },
    xAxis: isRanking ? { ...ofValues, show: false } : ofNames,
    yAxis: isRanking ? ofNames : ofValues,
    series: series.map(({ name, values }) =>
      kind === 'line'
        ? { type: 'line', name, data: values, smooth: true, symbolSize: 6 }
        : {
            type: 'bar',
            name,
            data: values,
            barMaxWidth: 14,
            itemStyle: { borderRadius: isRanking ? [0, 4, 4, 0] : [4, 4, 0, 0] },
            label: { show: isRanking, position: 'right', color: GREY },
          },
    ),
  };
}

function draw(panel: PanelFigures[]) {
  if (!panel.length) return say('暂无图表');
  clear();
  const places = panel.map(({ name }) => {
    const card = element('section');
    card.appendChild(element('h2', name));
    root.appendChild(card);
    return card.appendChild(element('div'));
  });
  charts = panel.map((figures, index) => {
    const chart = echarts.init(places[index]);
    chart.setOption(optionOf(figures));
    return chart;
  });
}

function fail() {
  hasFailed = true;
  say('加载失败，点击重试');
}

function load() {
  const { baseUrl = '', controlPanelId = '', token = '', tenantId = '', orgId = '' } = props;
  request?.abort();
  hasFailed = false;
  if (!charts.length) say('加载中...');
  const [, server] = /^(\w+:\/\/[^/]+.*?)\/*(\/v1.*)?$/.exec(baseUrl)!;
  const sent = new XMLHttpRequest();
  request = sent;
  sent.open('GET', `${server}/v1/api-hz/panel/getPanelInstFigures?controlPanelId=${encodeURIComponent(controlPanelId)}`);
  const headers = { platform: 'app', VKAT: token, VKTT: tenantId, VKTO: orgId };
  Object.entries(headers).forEach(([name, value]) => value && sent.setRequestHeader(name, value));
  sent.timeout = PATIENCE;
  sent.onload = () => {
    if (sent.status !== 200) return fail();
    try {
      draw((JSON.parse(sent.responseText) ?? []).map(complete));
    } catch {
      // A Wi-Fi that wants a login of its own answers with a page.
      fail();
    }
  };
  sent.onerror = fail;
  sent.ontimeout = fail;
  sent.send();
}

document.head.appendChild(element('style', STYLE));
window.addEventListener('resize', () => charts.forEach((chart) => chart.resize()));
root.addEventListener('click', () => hasFailed && load());

window.addEventListener('webviewMessage', (event) => {
  const before = props;
  props = (event as MessageEvent<ReportChartProps>).data;
  if (!props.baseUrl || !props.token) return;
  const isRaised = (flag: 'isPageHide' | 'isRefreshData') => props[flag] && !before[flag];
  const isOther = (['baseUrl', 'token', 'tenantId', 'orgId', 'controlPanelId'] as const).some((name) => props[name] !== before[name]);
  if (isOther || isRaised('isRefreshData') || (hasFailed && isRaised('isPageHide'))) load();
});
