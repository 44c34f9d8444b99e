import { observer } from 'mobx-react';
import { GroupTagsView } from './GroupTagsView';
import type { TagChoice } from './TagChoice';
import { TagsView } from './TagsView';

/** The last two fields of a filter screen whose list has tags. */
export const TagFields = observer(({ choice }: { choice: TagChoice }) => (
  <>
    <GroupTagsView
      topDividing
      groupTagsTitle="标签"
      tagsData={choice.tagsData}
      foldStatus={choice.foldStatus}
      tagItemPressed={choice.updateSelectStatus}
      headerFoldButtonClicked={choice.updateFoldStatus}
    />
    <TagsView
      multiple
      last
      tagTitle="无标签"
      tagData={choice.emptyGroupArr}
      initialValue={choice.emptyGroupValue}
      onChangeValue={choice.emptyGroupItemTaped}
    />
  </>
));
