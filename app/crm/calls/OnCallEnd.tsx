import { useContext } from 'react';
import { PageInView } from '../../ui/tabs/OnPageView';
import { OnEventInFront } from '../../ui/views/OnEvent';

/**
 * Loads a list of calls again when a call has ended: only then are its length and its recording known. A tab that is out of view does so
 * when the user turns to it.
 */
export const OnCallEnd = ({ run }: { run: () => unknown }) =>
  useContext(PageInView) && <OnEventInFront name="ReRenderParentListScreen" run={run} />;
