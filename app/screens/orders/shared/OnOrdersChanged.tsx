import type { AppEvents } from '../../../services/appEvents';
import { OnEventInFront } from '../../../ui/views/OnEvent';

/** Of an order that was cancelled, of refunds and of transfers. Whoever withdraws a refund does so in its approval. */
const changes = [
  'OrderRecordShouldRefresh',
  'OrderRefundRecordShouldRefresh',
  'PeriodRefundRecordShouldRefresh',
  'AuditListScreenNeedChange',
] satisfies (keyof AppEvents)[];

/** Lets a list follow what its user has done to orders and cards. */
export const OnOrdersChanged = ({ run }: { run: () => unknown }) =>
  changes.map((name) => <OnEventInFront key={name} name={name} run={run} />);
