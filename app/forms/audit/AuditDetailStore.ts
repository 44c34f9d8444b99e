import { computed } from 'mobx';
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
import { getOwnName } from '../../services/session/ownName';
import { JSONParse } from '../../services/utils/data';
import { runOnce } from '../../ui/loading/attempt';
import { RecordStore } from '../../ui/loading/RecordStore';
import { FormComponentName } from '../record/FormComponentName';
import { listOf, recordOf } from '../record/shapes';
import type { ContentEntry } from '../record/views/ContentItem';
import { formSuiteList } from '../template/ComponentName';
import type { TemplateItem } from '../template/settings';
import { getAuditStatus, stepsOf } from './AuditStepDataUtil';
import { isOver } from './BottomColumnView';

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
const readList = (text?: string): any[] => listOf(JSONParse(text ?? '')).map(recordOf);

const isPending = ({ status }: FlowTask) => status === AuditStatus.PENDING;

export class AuditDetailStore extends RecordStore<AuditRecord> {
  /** The user's names: records name people only. */
  private ownNames: (string | undefined)[] = [];
  isOpen = true;

  constructor(
    private readonly host: AuditDetailProps,
    private readonly params: AuditDetailParams,
  ) {
    super('数据加载中', () => this.request());
  }

  get formData() {
    return this.data;
  }

  private async request() {
    const { formId, type } = this.params;
    if (!formId) return undefined;
    const [record, ownName] = await Promise.all([
      this.host.requests.getAuditedDetail({ formId, detailType: type && shownAs[type] }),
      type === FormDetailNavigateType.RECORD ? getOwnName() : undefined,
    ]);
    this.ownNames = [ownName, userInfo?.name];
    return record;
  }

  /** A colleague may have decided first, or only the reply got lost. The opinion's button does nothing meanwhile, so a toast says why. */
  private isAwaited = async () => {
    await this.load();
    return !isOver({ ...this.pageData, navigateType: this.navigateType });
  };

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
    const { type } = this.params;
    if (type !== FormDetailNavigateType.RECORD) return type;
    const isOwn = this.ownNames.includes(this.formData?.startUserName);
    return isOwn ? FormDetailNavigateType.MINE_APPROVE : FormDetailNavigateType.RECORD_READONLY;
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
      opinionType,
      taskId,
      procId: this.formData.procId,
      approveOpinion,
      suiteType: this.suiteType,
      isAwaited: this.isAwaited,
    });
  }

  async sendCancelRequest() {
    if (!this.formData) return;
    const { procId } = this.formData;
    const withdraw = async () => {
      const { code, message } = recordOf(await this.host.requests.sendCancelOpinion({ procId }));
      if (!code) return this.leave();
      notice.text(message || String(code));
      await this.loadQuietly();
    };
    await runOnce('请求中', withdraw, (error) => void this.afterFailure(error));
  }

  /** The platform may have withdrawn the record although its reply got lost. */
  private async afterFailure(error: unknown) {
    await this.loadQuietly();
    if (this.formData?.status === AuditStatus.CANCEL) this.leave();
    else tellRefusal(error, REFUSAL_SECONDS, () => this.leave());
  }

  private leave() {
    emitAppEvent('AuditListScreenNeedChange');
    if (this.isOpen) this.host.navigation.goBack();
  }
}
