import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { TagFields } from '../../../ui/filter/TagFields';
import { TagsView } from '../../../ui/filter/TagsView';
import { type InfoLibFilterParams, InfoLibFilterStore } from './InfoLibFilterStore';

@observer
export class InfoLibFilterScreen extends BaseScreen<InfoLibFilterParams> {
  store = new InfoLibFilterStore(this.params);
  signedStates = [
    { id: 0, name: '未签约' },
    { id: 1, name: '已签约' },
  ];

  render() {
    const { store, signedStates } = this;
    return (
      <FilterPage store={store} load={store.initData}>
        <TagsView last tagTitle="签约状态" tagData={signedStates} {...store.one('signedStatus')} />
        <TagFields choice={store.choice} />
      </FilterPage>
    );
  }
}
