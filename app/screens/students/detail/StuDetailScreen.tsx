import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { renderStuTabBar } from '../../../crm/parents/parentTabBar';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { theme } from '../../../ui/theme';
import { EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { StuCallBackTab } from './StuCallBackTab';
import { StuContactsTab } from './StuContactsTab';
import { StuCourseTodayTab } from './StuCourseTodayTab';
import { type StuDetailParams, StuDetailStore } from './StuDetailStore';
import { StuDutyTeamTab } from './StuDutyTeamTab';
import { StuHeaderCard } from './StuHeaderCard';
import { StuInfoTab } from './StuInfoTab';
import { StuMaintainRecordCardView } from './StuMaintainRecordCardView';
import { StuOperationHistoryCardView } from './StuOperationHistoryCardView';
import { StuPeriodCardTab } from './StuPeriodCardTab';
import { StuScoreTab } from './StuScoreTab';
import { StuTagsTab } from './StuTagsTab';

/** What the user has no right to see. */
const HiddenTab = (_: { tabLabel: string }) => <EmptyView emptyText="暂无权限" />;

/** One student, no matter who looks after them. */
@observer
export class StuDetailScreen extends BaseScreen<StuDetailParams> {
  store = new StuDetailStore(this.params);

  render() {
    const { initialPage, isStuLib, isUnsigned, stuSignedType } = this.params;
    const { store } = this;
    const { stuId, basicInfo, contactInfo, dutyMember } = store;
    return (
      <>
        <OnEventInFront name="refreshStuInfo" run={store.basics.loadQuietly} />
        <Loaded data={store.isKnown || undefined} load={store.fetchData}>
          {() => (
            <>
              <StuHeaderCard student={basicInfo} />
              <SwipeTabs renderTabBar={renderStuTabBar} initialPage={initialPage} onChangeTab={store.refreshTab} style={styles.pages}>
                <StuInfoTab tabLabel="学员信息" data={{ ...basicInfo, id: stuId, isStuLib }} />
                {dutyMember ? <StuDutyTeamTab tabLabel="助学团" data={dutyMember} /> : <HiddenTab tabLabel="助学团" />}
                {contactInfo ? (
                  <StuContactsTab
                    tabLabel="联系人"
                    data={contactInfo}
                    onParentCall={store.callContact}
                    onFamilyMemberCall={store.callContact}
                    onEditBtnPress={store.editContact}
                    onActionBtnPress={store.addContact}
                    onDelBtnPress={store.delContact}
                  />
                ) : (
                  <HiddenTab tabLabel="联系人" />
                )}
                <StuPeriodCardTab
                  tabLabel="课时卡"
                  stuId={stuId}
                  isStuLib={isStuLib}
                  isAddOrder={store.isPromissions}
                  onActionBtnPress={store.handlePeriodCards}
                />
                {store.tags.isHidden ? <HiddenTab tabLabel="标签" /> : <StuTagsTab tabLabel="标签" store={store.tags} />}
                <StuCallBackTab tabLabel="回访记录" id={stuId} />
                <StuMaintainRecordCardView tabLabel="维护记录" id={stuId} />
                {!isUnsigned && <StuCourseTodayTab tabLabel="学员课程表" id={stuId} stuName={basicInfo.name} />}
                <StuScoreTab tabLabel="学员成绩单" id={stuId} name={basicInfo.name} sn={basicInfo.sn} />
                <StuOperationHistoryCardView tabLabel="历史记录" id={stuId} stuSignedType={stuSignedType} />
              </SwipeTabs>
            </>
          )}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({ pages: { backgroundColor: theme.fill_base } });
