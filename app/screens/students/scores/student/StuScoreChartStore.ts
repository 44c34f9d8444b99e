import { action, computed, observable } from 'mobx';
import { createRef } from 'react';
import { SubjectsStore } from '../../../../crm/SubjectsStore';
import { newestOnly } from '../../../../services/utils/newestOnly';
import type { Chart } from '../../../../ui/charts/ChartWebView';
import { LazyRequest } from '../../../../ui/loading/attempt';
import { type ChartedScore, MyStudentScoreApi, type StudentScoreFilter } from './api';
import { chartOption } from './chartOption';

/** The tab with a student's tests in one subject. */
export class StuScoreChartStore {
  readonly subjects = new SubjectsStore('请求中...');
  readonly chart = createRef<Chart>();
  @observable accessor subject = '';
  @observable.ref accessor params: StudentScoreFilter = {};
  /** Undefined before the first reply. */
  @observable.ref accessor chartData: ChartedScore[] | undefined;
  /** Keeps its last value while there is nothing to draw. */
  @observable.ref accessor option: ReturnType<typeof chartOption> | undefined;
  private shown = '';
  private readonly begin = newestOnly();

  constructor(private readonly studentId: string) {}

  @computed get hasFilters() {
    return !!this.params.startDate || !!this.params.endDate;
  }

  /** Without a subject no chart can be loaded, and it would seem that there are no scores. So the subjects have to load first. */
  open = async () => {
    const { subjects } = this;
    if (!subjects.tags.length) await subjects.load();
    if (!subjects.data) return;
    await this.choose(this.subject || (subjects.tags[0]?.name ?? ''));
  };

  @action.bound async choose(subject: string) {
    this.subject = subject;
    await this.load();
  }

  @action.bound setFilter(params: StudentScoreFilter) {
    this.params = params;
    void this.open();
  }

  private async load() {
    const { studentId, subject, params } = this;
    const isNewest = this.begin();
    const isLoaded = await LazyRequest(async () => {
      const tests = await MyStudentScoreApi.getScoreChart({ studentId, subject, startDate: params.startDate, endDate: params.endDate });
      if (isNewest()) this.show(subject, tests);
    }, '请求中...');
    if (!isLoaded && isNewest()) this.returnToShown();
  }

  @action private show(subject: string, tests: ChartedScore[]) {
    this.shown = subject;
    this.chartData = tests;
    if (!tests.length) return;
    this.option = chartOption(tests);
    this.chart.current?.clear();
    this.chart.current?.setOption(this.option);
  }

  @action private returnToShown() {
    if (this.shown) this.subject = this.shown;
  }
}
