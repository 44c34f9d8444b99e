import { CardPage } from '../../../crm/CardPage';
import { TagsCard } from '../../../crm/TagsCard';
import { TagOwner } from '../../../services/contacts/personKinds';
import type { StuTagsStore } from './StuTagsStore';

export const StuTagsTab = ({ store }: { tabLabel: string; store: StuTagsStore }) => (
  <CardPage>
    <TagsCard store={store} whose="学员" tagType={TagOwner.student} />
  </CardPage>
);
