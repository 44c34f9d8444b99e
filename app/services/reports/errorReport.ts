import axios from 'axios';
import { isTestBuild } from '../isTestBuild';
import { plainCopy } from '../utils/plainCopy';
import { collectBrowser, collectPhone } from './errorReportCollectors';

export enum ReportPlatform {
  App = 1,
  Browser = 2,
}

export type ErrorReport = (error: unknown, fatalLevel?: number, extra?: object) => Promise<void>;

/** Sends each report by itself, not through the platform's clients: a fault of those must not stop its own report. */
export function createErrorReport(options: { platform: ReportPlatform; url: string }): ErrorReport {
  return async (error, fatalLevel = 0, extra = {}) => {
    try {
      const collected = await (options.platform === ReportPlatform.Browser ? collectBrowser() : collectPhone());
      const record = { ...options, ...collected, error: plainCopy(error), fatalLevel, ...plainCopy(extra) };
      console.log('[DIVOD]error: ', isTestBuild() ? record : record.error);
      await axios.post(`${options.url}/api/crash`, record, { timeout: 10000 });
      console.log('[DIVOD]日志上传成功！');
    } catch (failure) {
      console.log('[DIVOD]日志上传失败: ', failure);
    }
  };
}
