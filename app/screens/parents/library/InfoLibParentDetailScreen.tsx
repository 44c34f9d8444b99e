import { observer } from 'mobx-react';
import { renderParentTabBar } from '../../../crm/parents/parentTabBar';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { CustomerRecordRoute } from '../../../services/parents/customerRecords';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { theme } from '../../../ui/theme';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { Loaded } from '../../../ui/views/Loaded';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { ParentApntTabView } from '../tabs/ParentApntTabView';
import { ParentCallTabView } from '../tabs/ParentCallTabView';
import { ParentCard } from '../tabs/ParentCard';
import { ParentCardStore } from '../tabs/ParentCardStore';
import { ParentFollowRecordTabView } from '../tabs/ParentFollowRecordTabView';
import { ParentInfoTabView } from '../tabs/ParentInfoTabView';
import { ParentOrderTabView } from '../tabs/ParentOrderTabView';
import { ParentStuTabView } from '../tabs/ParentStuTabView';
import { ParentTagsTabView } from '../tabs/ParentTagsTabView';
import { ParentVisitTabView } from '../tabs/ParentVisitTabView';

const { MyCustomerTrackRecord, MyCustomerConsultationRecord } = CustomerRecordRoute;

interface LibraryParentParams {
  id: string;
  isUnsigned?: boolean;
  initialPage?: number;
}

/** Any parent of the library, read-only: only the people who look after a parent can change something. */
@observer
export class InfoLibParentDetailScreen extends BaseScreen<LibraryParentParams> {
  store = new ParentCardStore(this.params.id);

  render() {
    const { id, isUnsigned, initialPage } = this.params;
    const { parentDetail, load } = this.store;
    const tab = { id, disableEdit: true };
    return (
      <>
        <FocusStatusBar backgroundColor={theme.brand_primary} />
        <OnEventInFront name="RefreshParent" run={load} />
        <Loaded data={parentDetail} load={load}>
          {(detail) => (
            <>
              <ParentCard detail={detail} isUnsigned={isUnsigned} unshared="暂无" />
              <SwipeTabs renderTabBar={renderParentTabBar} initialPage={initialPage}>
                <ParentInfoTabView {...tab} tabLabel="家长信息" parentDetail={detail.family} />
                <ParentStuTabView {...tab} tabLabel="学员信息" />
                <ParentTagsTabView {...tab} tabLabel="标签" />
                <ParentCallTabView {...tab} tabLabel="通话记录" />
                <ParentFollowRecordTabView {...tab} tabLabel="跟进记录" type={MyCustomerTrackRecord} />
                <ParentApntTabView {...tab} tabLabel="预约记录" />
                <ParentVisitTabView {...tab} tabLabel="到访记录" />
                <ParentFollowRecordTabView {...tab} tabLabel="咨询记录" type={MyCustomerConsultationRecord} />
                <ParentOrderTabView {...tab} tabLabel="订单记录" isUnsigned={isUnsigned} />
              </SwipeTabs>
            </>
          )}
        </Loaded>
      </>
    );
  }
}
