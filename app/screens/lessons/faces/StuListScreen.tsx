import type { ReactElement } from 'react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { CountLine, ListPage } from '../../../ui/paging';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import type { FaceStudent } from './api';
import { FaceCameraWindow } from './FaceCameraWindow';
import { FaceCollectCard, getCardHeight } from './FaceCollectCard';
import { FaceCollectListStore } from './FaceCollectListStore';
import { FaceDetectBridge } from './FaceDetectBridge';

interface FaceCollectListTabProps {
  tabLabel: string;
  store: FaceCollectListStore;
  renderRow: (student: FaceStudent) => ReactElement;
}

const FaceCollectListTab = ({ store, renderRow }: FaceCollectListTabProps) => (
  <ListPage
    store={store}
    search={{ placeholder: '请输入学员姓名/学校名称' }}
    renderHead={() => (store.pageData.length ? <CountLine title="学员总数(人): " count={store.total} /> : null)}
    rowHeight={getCardHeight()}
    renderRow={renderRow}
    renderEmpty={() => (
      <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} emptyText={store.searchString ? '没有符合条件的学员哟~' : '暂时还没有学员哦~'} />
    )}
  />
);

/** Collects the photos by which children are signed in. */
export class StuListScreen extends BaseScreen {
  tabs = [
    { name: '已签约学员', type: StuSignedType.contract },
    { name: '结课学员', type: StuSignedType.graduate },
  ].map(({ name, type }) => {
    const store = new FaceCollectListStore(type);
    const renderRow = (student: FaceStudent) => (
      <FaceCollectCard data={student} onLeftBtnPress={() => store.collect(student)} onRightBtnPress={() => store.check(student)} />
    );
    return { name, store, renderRow };
  });

  componentWillUnmount() {
    FaceDetectBridge.dismiss();
  }

  render() {
    return (
      <>
        <SwipeTabs isEager>
          {this.tabs.map(({ name, ...tab }) => (
            <FaceCollectListTab key={name} tabLabel={name} {...tab} />
          ))}
        </SwipeTabs>
        <FaceCameraWindow />
      </>
    );
  }
}
