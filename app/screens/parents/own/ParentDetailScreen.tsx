import { observer } from 'mobx-react';
import { renderParentTabBar } from '../../../crm/parents/parentTabBar';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { CustomerRecordRoute } from '../../../services/parents/customerRecords';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { theme } from '../../../ui/theme';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { Loaded } from '../../../ui/views/Loaded';
import { OnEvent } from '../../../ui/views/OnEvent';
import { OnFocus } from '../../../ui/views/OnFocus';
import { ParentApntTabView } from '../tabs/ParentApntTabView';
import { ParentCallTabView } from '../tabs/ParentCallTabView';
import { ParentCard } from '../tabs/ParentCard';
import { ParentFollowRecordTabView } from '../tabs/ParentFollowRecordTabView';
import { ParentInfoTabView } from '../tabs/ParentInfoTabView';
import { ParentOrderTabView } from '../tabs/ParentOrderTabView';
import { ParentStuTabView } from '../tabs/ParentStuTabView';
import { ParentTagsTabView } from '../tabs/ParentTagsTabView';
import { ParentVisitTabView } from '../tabs/ParentVisitTabView';
import { ParentActionBar } from './ParentActionBar';
import { type ParentDetailParams, ParentDetailStore } from './ParentDetailStore';

const { MyCustomerTrackRecord, MyCustomerConsultationRecord } = CustomerRecordRoute;

/** A parent of the user's own list. */
@observer
export class ParentDetailScreen extends BaseScreen<ParentDetailParams> {
  store = new ParentDetailStore(this.params.id);

  render() {
    const { id, isUnsigned } = this.params;
    const { store } = this;
    return (
      <>
        <FocusStatusBar backgroundColor={theme.brand_primary} />
        <OnEvent name="RefreshParent" run={store.markOutdated} />
        <OnFocus run={store.loadOutdated} />
        <Loaded data={store.parentDetail} load={store.load}>
          {(detail) => (
            <>
              <ParentCard detail={detail} isUnsigned={isUnsigned} onEditSharers={store.isOwner ? store.addSharerAction : undefined} />
              <SwipeTabs renderTabBar={renderParentTabBar}>
                <ParentInfoTabView tabLabel="家长信息" id={id} parentDetail={detail.family} />
                <ParentStuTabView tabLabel="学员信息" id={id} isUnsigned={isUnsigned} />
                <ParentTagsTabView tabLabel="标签" id={id} />
                <ParentCallTabView tabLabel="通话记录" id={id} />
                <ParentFollowRecordTabView tabLabel="跟进记录" id={id} type={MyCustomerTrackRecord} addForm={store.addTrackRecord} />
                <ParentApntTabView tabLabel="预约记录" id={id} parentId={detail.family.id} addForm={store.addApntAction} />
                <ParentVisitTabView tabLabel="到访记录" id={id} />
                <ParentFollowRecordTabView
                  tabLabel="咨询记录"
                  id={id}
                  type={MyCustomerConsultationRecord}
                  addForm={store.addConsultationRecord}
                />
                <ParentOrderTabView tabLabel="订单记录" id={id} isUnsigned={isUnsigned} />
              </SwipeTabs>
              <ParentActionBar store={store} isUnsigned={isUnsigned} />
            </>
          )}
        </Loaded>
      </>
    );
  }
}
