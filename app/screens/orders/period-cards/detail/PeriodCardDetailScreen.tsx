import { observer } from 'mobx-react';
import { renderParentTabBar } from '../../../../crm/parents/parentTabBar';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { SwipeTabs } from '../../../../ui/tabs/SwipeTabs';
import { theme } from '../../../../ui/theme';
import { FocusStatusBar } from '../../../../ui/views/FocusStatusBar';
import { Loaded } from '../../../../ui/views/Loaded';
import { CardHeader } from './CardHeader';
import { PeriodCardDetailStore } from './PeriodCardDetailStore';
import { PeriodCardInfoView } from './PeriodCardInfoView';
import { PeriodLibraryListView } from './PeriodLibraryListView';

/** One period card: the lesson hours that a student has for one product. */
@observer
export class PeriodCardDetailScreen extends BaseScreen<{ id: string; hideActions?: boolean }> {
  store = new PeriodCardDetailStore(this.params.id);

  render() {
    const { hideActions } = this.params;
    return (
      <>
        <FocusStatusBar backgroundColor={theme.brand_primary} />
        <Loaded data={this.store.data} load={this.store.load} loadsOnFocus>
          {({ periodCardDetail, snapShot, isPermissions, dutyPersons }) => (
            <>
              <CardHeader card={periodCardDetail} dutyPersons={dutyPersons} />
              <SwipeTabs renderTabBar={renderParentTabBar}>
                <PeriodCardInfoView
                  tabLabel="课时卡信息"
                  periodCardDetail={periodCardDetail}
                  snapShot={snapShot}
                  isAddOrder={isPermissions}
                  hideActions={hideActions}
                />
                <PeriodLibraryListView tabLabel="库存课时情况" card={periodCardDetail} hideActions={hideActions} />
              </SwipeTabs>
            </>
          )}
        </Loaded>
      </>
    );
  }
}
