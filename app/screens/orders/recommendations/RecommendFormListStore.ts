import { action, observable } from 'mobx';
import { ListStore } from '../../../ui/paging';
import { RecommendApi, type RecommendFilter, type RecommendForm } from '../api/RecommendApi';

/** The family that an order is for. */
export interface RecommendedFamily {
  name: string;
  parentName?: string;
  parentContact?: string;
}

export type RecommendChoice = Pick<RecommendForm, 'recommendId' | 'recommendNo'>;

/** The forms in which somebody has recommended a family. One of them can go with an order. */
export class RecommendFormListStore extends ListStore<RecommendForm> {
  protected readonly fetch = RecommendApi.getRecommendList;
  protected readonly toast = '数据加载中...';
  @observable.ref accessor chosen: RecommendChoice | undefined;

  constructor(
    private readonly extroInfo: RecommendedFamily,
    /** The form that the order has already. */
    linked?: RecommendChoice,
  ) {
    super();
    this.chosen = linked;
  }

  /** False while the list could not be loaded: then the order keeps the form that it had. */
  get hasAnswer() {
    return !!this.chosen || !this.isOutdated;
  }

  protected request(): RecommendFilter {
    const { name, parentName, parentContact } = this.extroInfo;
    return { recommendSub: this.searchString, studentName: name, parentName, parentContact };
  }

  /** Chooses this form. A second tap on it chooses none. */
  @action.bound checkList(form: RecommendForm) {
    this.chosen = this.chosen?.recommendNo === form.recommendNo ? undefined : form;
  }
}
