import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TagsView } from '../../../ui/filter/TagsView';
import type { TypeFilter } from '../api';
import type { TypeFilterParams } from '../openTypeFilter';

const FileCategoryTags = [
  { id: 1, name: '文档' },
  { id: 2, name: '视频' },
  { id: 3, name: '图片' },
  { id: 4, name: '其他' },
];

@observer
export class CloudDiskFilterScreen extends BaseScreen<TypeFilterParams> {
  store = new FilterStore<TypeFilter>(this.params.filter, this.params.callBack);

  render() {
    const { store, params } = this;
    return (
      <FilterPage store={store}>
        <TagsView
          last
          tagTitle="类型筛选"
          tagData={FileCategoryTags}
          {...(params.isSingle ? store.one('category') : store.many('category'))}
        />
      </FilterPage>
    );
  }
}
