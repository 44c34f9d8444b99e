import type { ComponentType } from 'react';
import { type AuditStepNode, LocalAuditNodeStatus, LocalAuditNodeType } from '../../../services/approvals/AuditDetailInterFace';
import { AvatarView } from '../../../ui/views/AvatarView';
import { carbonCopy, severalSigners } from '../artwork';
import { AuditNodeView } from './AuditNodeView';

interface NodeProps {
  auditStepData: AuditStepNode;
  hideEdgeLine: boolean;
}

const decisions: { [status in LocalAuditNodeStatus]?: string } = {
  [LocalAuditNodeStatus.SUCCESS]: '（同意）',
  [LocalAuditNodeStatus.ERROR]: '（拒绝）',
};

const firstNameOf = ({ members }: AuditStepNode) => members[0]?.name ?? '';

const personOf = (node: AuditStepNode) => <AvatarView name={firstNameOf(node)} size={40} />;

export const InitiatorAuditNode = ({ auditStepData: node, hideEdgeLine }: NodeProps) => (
  <AuditNodeView HeadIcon={personOf(node)} status={node.status} hideEdgeLine={hideEdgeLine} title="发起申请" time={node.time} />
);

export const OneSignAuditNode = ({ auditStepData: node, hideEdgeLine }: NodeProps) => (
  <AuditNodeView
    HeadIcon={personOf(node)}
    status={node.status}
    hideEdgeLine={hideEdgeLine}
    title={firstNameOf(node) + (decisions[node.status] ?? '')}
    time={node.time}
    subtitle={node.remark}
    sharePersonList={node.sharePersonList}
  />
);

export const AndSignAuditNode = ({ auditStepData: { status, members }, hideEdgeLine }: NodeProps) => (
  <AuditNodeView HeadIcon={severalSigners} status={status} hideEdgeLine={hideEdgeLine} title="多人会签" members={members} showAndIcon />
);

export const OrSignAuditNode = ({ auditStepData: { status, members }, hideEdgeLine }: NodeProps) => (
  <AuditNodeView HeadIcon={severalSigners} status={status} hideEdgeLine={hideEdgeLine} title="多人或签" members={members} />
);

export const CopyAuditNode = ({ auditStepData: { status, members, time }, hideEdgeLine }: NodeProps) => (
  <AuditNodeView
    HeadIcon={carbonCopy}
    status={status}
    hideEdgeLine={hideEdgeLine}
    title={status === LocalAuditNodeStatus.SUCCESS ? '抄送人（已抄送）' : '抄送人'}
    time={time}
    members={members}
  />
);

export const CancelAuditNode = ({ auditStepData: node, hideEdgeLine }: NodeProps) => (
  <AuditNodeView HeadIcon={personOf(node)} status={node.status} hideEdgeLine={hideEdgeLine} title={`${firstNameOf(node)}（已撤销）`} />
);

/** Steps of an unknown kind are not drawn. */
export const nodeViews: { [type in LocalAuditNodeType]?: ComponentType<NodeProps> } = {
  [LocalAuditNodeType.INITIATOR]: InitiatorAuditNode,
  [LocalAuditNodeType.ONE_SIGN]: OneSignAuditNode,
  [LocalAuditNodeType.AND_SIGN]: AndSignAuditNode,
  [LocalAuditNodeType.OR_SIGN]: OrSignAuditNode,
  [LocalAuditNodeType.COPY]: CopyAuditNode,
  [LocalAuditNodeType.CANCEL]: CancelAuditNode,
};
