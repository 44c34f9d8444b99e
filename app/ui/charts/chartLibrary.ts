/** Imported when the first chart is drawn: a browser fetches it only then. */
export const chartLibrary: string = require('echarts/dist/echarts.common.min.js').default;
