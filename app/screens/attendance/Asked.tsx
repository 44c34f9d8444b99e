import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { Loaded } from '../../ui/views/Loaded';
import type { AskedStore } from './AskedStore';

interface AskedProps<Reply> {
  store: AskedStore<any, Reply>;
  loadsOnFocus?: boolean;
  inCard?: boolean;
  children: (reply: Reply) => ReactNode;
}

/** Shows the answer to the newest question. */
export const Asked = observer(function Asked<Reply>({ store, ...rest }: AskedProps<Reply>) {
  return <Loaded key={store.asked} data={store.data} load={store.load} {...rest} />;
}) as <Reply>(props: AskedProps<Reply>) => React.JSX.Element;
