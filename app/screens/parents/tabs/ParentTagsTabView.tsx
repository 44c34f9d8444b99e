import { useState } from 'react';
import { CardPage } from '../../../crm/CardPage';
import { TagsCard } from '../../../crm/TagsCard';
import type { ParentTab } from './ParentTab';
import { ParentTagsStore } from './ParentTagsStore';

export function ParentTagsTabView({ id, disableEdit }: ParentTab) {
  const [store] = useState(() => new ParentTagsStore(id));
  return (
    <CardPage>
      <TagsCard store={store} whose="家长" disableEdit={disableEdit} loadsOnTurn />
    </CardPage>
  );
}
