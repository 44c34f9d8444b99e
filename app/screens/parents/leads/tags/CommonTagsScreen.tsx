import { observer } from 'mobx-react';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { FilterPage } from '../../../../ui/filter/FilterPage';
import { GroupTagsView } from '../../../../ui/filter/GroupTagsView';
import { CommonTagPickerStore, type CommonTagsParams } from './CommonTagPickerStore';

@observer
export class CommonTagsScreen extends BaseScreen<CommonTagsParams> {
  store = new CommonTagPickerStore(this.params);

  render() {
    const { tagsData, foldStatus, updateSelectStatus, updateFoldStatus } = this.store.choice;
    return (
      <FilterPage store={this.store} load={this.store.initData}>
        <GroupTagsView
          groupTagsTitle="标签"
          tagsData={tagsData}
          foldStatus={foldStatus}
          tagItemPressed={updateSelectStatus}
          headerFoldButtonClicked={updateFoldStatus}
        />
      </FilterPage>
    );
  }
}
