import type { EChartsOption } from 'echarts';
import { createChat } from './createChat';

const page: string = require('./option.page').default;

/** A chart drawn from an option of the chart library, which travels as text: it holds no functions. */
export const ChartWebView = createChat<{ option: EChartsOption }>(page);
