import { useContext } from 'react';
import { PageInView } from '../../ui/tabs/OnPageView';
import { OnEventInFront } from '../../ui/views/OnEvent';

/** For lists of calls: how long a call was, and its recording, are known when it is over. A tab that is out of view loads when it is turned to. */
export const OnCallEnd = ({ run }: { run: () => unknown }) =>
  useContext(PageInView) && <OnEventInFront name="ReRenderParentListScreen" run={run} />;
