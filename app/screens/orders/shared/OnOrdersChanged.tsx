import type { AppEvents } from '../../../services/notices/appEvents';
import { OnEventInFront } from '../../../ui/views/OnEvent';

/** The events after a changed order, a transfer and a refund. A refund is withdrawn in its approval, which emits the last one. */
const changes = [
  'OrderStatusChanged',
  'OrderRecordShouldRefresh',
  'OrderRefundRecordShouldRefresh',
  'PeriodRefundRecordShouldRefresh',
  'AuditListScreenNeedChange',
] satisfies (keyof AppEvents)[];

/** Runs when the user comes back to a screen after changing an order or its hours on another one. */
export const OnOrdersChanged = ({ run }: { run: () => unknown }) =>
  changes.map((name) => <OnEventInFront key={name} name={name} run={run} />);
