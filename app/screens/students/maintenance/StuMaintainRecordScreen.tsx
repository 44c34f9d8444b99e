import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterHeader } from '../../../navigation/FilterHeader';
import { navigate } from '../../../navigation/NavigationService';
import type { MaintainRecord } from '../../../services/students/MaintainRecord';
import { ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { LGButton } from '../../../ui/views/LGButton';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { maintainRecordHeight, MaintainRecordItemView } from './MaintainRecordItemView';
import { StuMaintainRecordStore } from './StuMaintainRecordStore';

/** All maintenance records of a student. */
export class StuMaintainRecordScreen extends BaseScreen<{ stuId: string }> {
  store = new StuMaintainRecordStore(this.params.stuId);

  openFilter = () => {
    const { params, setFilter } = this.store;
    navigate('StuMaintainRecordFilterScreen', {
      ...params,
      callback: (startTime, endTime, recordType) => setFilter({ startTime, endTime, recordType }),
    });
  };

  renderRow = (record: MaintainRecord) => <MaintainRecordItemView recordItem={record} style={styles.row} />;

  render() {
    const { store } = this;
    return (
      <>
        <FilterHeader store={this.store} openFilter={this.openFilter} />
        <OnEventInFront name="MaintainRecordShouldRefresh" run={store.reloadInPlace} />
        <ListPage store={store} search={{ placeholder: '请输入操作人姓名' }} rowHeight={maintainRecordHeight} renderRow={this.renderRow}>
          <View style={styles.footer}>
            <LGButton
              colors={['#7ED321', '#5FC329']}
              style={styles.add}
              onPress={() => navigate('StuMaintainRecordAddScreen', { studentId: store.stuId })}
            >
              +添加维护记录
            </LGButton>
          </View>
        </ListPage>
      </>
    );
  }
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.border_color_base },
  footer: { alignItems: 'center', paddingTop: 10, paddingBottom: 10 + FooterHeight, backgroundColor: theme.fill_base },
  add: { width: 150, height: 34, justifyContent: 'center', overflow: 'hidden' },
});
