import { action, computed, observable } from 'mobx';
import {
  AuditOpinionType,
  type AuditRecord,
  AuditStatus,
  type FlowTask,
  FormDetailNavigateType,
} from '../../services/approvals/AuditDetailInterFace';
import { tellRefusal } from '../../services/http/tellRefusal';
import { emitAppEvent } from '../../services/notices/appEvents';
import { notice } from '../../services/notices/notice';
import { isOwnName } from '../../services/session/userInfo';
import { LazyRequest, run } from '../../ui/loading/attempt';
import { showLoading } from '../../ui/loading/loading';
import { FormComponentName } from '../record/FormComponentName';
import { recordOf } from '../record/shapes';
import type { ContentEntry } from '../record/views/ContentItem';
import { formSuiteList } from '../template/ComponentName';
import type { TemplateItem } from '../template/settings';
import { getAuditStatus, stepsOf } from './AuditStepDataUtil';

export interface AuditDetailParams {
  formId?: string;
  type?: `${FormDetailNavigateType}`;
  pageTitle?: string;
}

export interface AuditDetailProps {
  /** `goBack` closes the record's own page, whatever was opened above it meanwhile. */
  navigation: { navigate(route: string, params?: object): void; goBack(): void; setParams(params: object): void };
  requests: {
    getAuditedDetail(query: { formId: string; detailType?: string }): Promise<AuditRecord>;
    sendCancelOpinion(body: { procId?: string }): Promise<unknown>;
  };
  currentUserId?: string;
  /** The route of the opinion screen. */
  AuditOpinionScreen?: string;
}

const REFUSAL_SECONDS = 1;

/** The platform marks a copied or shared record as read when it is requested with this word. */
const shownAs: { [type in FormDetailNavigateType]?: string } = {
  [FormDetailNavigateType.COPY_ME]: 'copy',
  [FormDetailNavigateType.SHARE_ME]: 'share',
};

/** Records come from many writers; a text that can't be read counts as an empty list. */
function readList(text: unknown): any[] {
  try {
    const list = JSON.parse(text as string);
    return Array.isArray(list) ? list.map(recordOf) : [];
  } catch {
    return [];
  }
}

const isPending = ({ status }: FlowTask) => status === AuditStatus.PENDING;

export class AuditDetailStore {
  readonly auditFormId?: string;
  private readonly type?: `${FormDetailNavigateType}`;
  readonly detailType?: string;
  @observable.ref accessor formData: AuditRecord | undefined;
  isOpen = true;

  constructor(
    private readonly host: AuditDetailProps,
    { formId, type }: AuditDetailParams,
  ) {
    this.type = type;
    this.auditFormId = formId;
    this.detailType = type && shownAs[type];
  }

  private async load() {
    const { auditFormId: formId, detailType } = this;
    if (formId) this.setFormData(await this.host.requests.getAuditedDetail({ formId, detailType }));
  }

  /** Loads the record again without a toast. If that fails, the HTTP client tells the user, and the page keeps what it shows. */
  refresh = () => this.load().catch(() => {});

  onOutdated = (procId?: string) => {
    if (procId === this.formData?.procId) void this.refresh();
  };

  initData = () => LazyRequest(() => this.load(), '数据加载中');

  /** Called when the page closes. Replies that come later must not close another screen. */
  close() {
    this.isOpen = false;
  }

  @computed get formContentsData(): ContentEntry[] {
    const { body, formBody, procId } = this.formData ?? {};
    const settings = new Map<string, TemplateItem>();
    for (const item of readList(formBody)) {
      const { id } = recordOf(item.props);
      if (!settings.has(id)) settings.set(id, item);
    }
    const items = readList(body).map((item) => ({ ...item, setting: settings.get(item.id) ?? {} }));
    if (!procId) return items;
    return [{ value: procId, setting: { componentName: FormComponentName.PROC_ID, props: { label: '审批编号' } } }, ...items];
  }

  @computed get auditStepsData() {
    return this.formData ? stepsOf(this.formData) : [];
  }

  @computed get pageData() {
    const { status = AuditStatus.DEFAULT, startUserName = '', flowTaskList } = this.formData ?? {};
    const tasks = flowTaskList ?? [];
    const ownDecision = (task?: FlowTask) => task?.candidateList?.find(({ userId }) => userId === this.host.currentUserId);
    const pending = tasks.filter(isPending);
    // Several steps can be open at the same time. The reader decides on the one that is theirs.
    const ownTurn = pending.find((task) => ownDecision(task)?.status === AuditStatus.APPROVING);
    const waitsForOthers = pending.length > 0 && !ownTurn;
    const { taskId, approveOpinion } = ownTurn ?? pending[0] ?? {};
    return {
      auditStatus: status !== AuditStatus.CANCEL && waitsForOthers ? AuditStatus.APPROVING : status,
      startUserName,
      taskId,
      approveOpinion,
      unHide: !flowTaskList,
      currentUserFlowTask: getAuditStatus(ownDecision(ownTurn ?? tasks.findLast(ownDecision))?.status),
    };
  }

  /** A business record opens its form for whoever reads it, but only the applicant can withdraw it. */
  @computed get navigateType() {
    if (this.type !== FormDetailNavigateType.RECORD) return this.type;
    return isOwnName(this.formData?.startUserName) ? FormDetailNavigateType.MINE_APPROVE : FormDetailNavigateType.RECORD_READONLY;
  }

  @computed get suiteType() {
    return this.formContentsData.find(({ componentName }) => formSuiteList.includes(componentName!))?.componentName ?? '';
  }

  onConfirmHandle = () => this.navigateAuditOpinionScreen(AuditOpinionType.APPROVED);

  onRefuseHandle = () => this.navigateAuditOpinionScreen(AuditOpinionType.REJECTED);

  onCancelHandle = () => this.sendCancelRequest();

  navigateAuditOpinionScreen(opinionType: AuditOpinionType) {
    if (!this.formData) return;
    const { navigation, AuditOpinionScreen = 'AuditOpinionScreen' } = this.host;
    const { taskId, approveOpinion } = this.pageData;
    navigation.navigate(AuditOpinionScreen, {
      formId: this.auditFormId,
      opinionType,
      taskId,
      procId: this.formData.procId,
      approveOpinion,
      suiteType: this.suiteType,
    });
  }

  async sendCancelRequest() {
    if (!this.formData) return;
    const { procId } = this.formData;
    const withdraw = async () => {
      const { code, message } = recordOf(await this.host.requests.sendCancelOpinion({ procId }));
      if (!code) return this.leave();
      notice.text(message || String(code));
      await this.refresh();
    };
    await run(withdraw, showLoading('请求中'), (error) => void this.afterFailure(error));
  }

  /** The platform may have withdrawn the record although its reply got lost. */
  private async afterFailure(error: unknown) {
    await this.refresh();
    if (this.formData!.status === AuditStatus.CANCEL) this.leave();
    else tellRefusal(error, REFUSAL_SECONDS, () => this.leave());
  }

  private leave() {
    emitAppEvent('AuditListScreenNeedChange');
    if (this.isOpen) this.host.navigation.goBack();
  }

  @action private setFormData(record: AuditRecord) {
    this.formData = record;
  }
}
