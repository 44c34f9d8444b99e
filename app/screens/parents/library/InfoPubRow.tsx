import { observer } from 'mobx-react';
import { LibraryRow } from '../../../crm/LibraryRow';
import { navigate } from '../../../navigation/NavigationService';
import type { InfoPubRecord } from '../../../services/parents/InfoLibApi';
import { isTimeNull } from '../../../ui/details/formatters';
import { CheckMark } from '../../../ui/rows/CheckMark';
import { AvatarView } from '../../../ui/views/AvatarView';
import type { InfoPubListStore } from './InfoPubListStore';

interface InfoPubRowProps {
  parent: InfoPubRecord;
  store: InfoPubListStore;
}

/** A parent of the library. */
export const InfoPubRow = observer(({ parent, store: { selection, since } }: InfoPubRowProps) => {
  const { id, name: person, owner, signedStatus } = parent;
  const isSigned = signedStatus === 1;
  const isTicked = selection.has(parent);
  const { label, time } = since(parent);
  return (
    <LibraryRow
      name={person.name}
      owner={owner?.name && `负责人:${owner.name}`}
      facts={[label + isTimeNull(time, ''), `签约状态:${isSigned ? '已签约' : '未签约'}`]}
      isTicked={isTicked}
      mark={
        <>
          <CheckMark state={isTicked ? 'all' : ''} />
          <AvatarView uri={person.avatar} name={person.name} size={35} />
        </>
      }
      onTick={() => selection.toggle(parent)}
      onOpen={() => navigate('InfoLibParentDetailScreen', { id, isUnsigned: !isSigned })}
    />
  );
});
