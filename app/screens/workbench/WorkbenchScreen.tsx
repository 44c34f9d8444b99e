import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import { BaseScreen } from '../../navigation/BaseScreen';
import { theme } from '../../ui/theme';
import { EmptyType, EmptyView } from '../../ui/views/EmptyView';
import { OnFocus } from '../../ui/views/OnFocus';
import { FunctionGrid } from './FunctionGrid';
import { WorkbenchStore } from './WorkbenchStore';

@observer
export class WorkbenchScreen extends BaseScreen {
  store = new WorkbenchStore();

  render() {
    const { routers, formDatas, isLoading, fetchData } = this.store;
    const isEmpty = !routers.length && !formDatas.length;
    return (
      <>
        <OnFocus run={fetchData} />
        {isEmpty ? (
          <EmptyView emptyType={EmptyType.EmptyTypeNoTask} emptyText="管理员还未给您分配功能" loading={isLoading} />
        ) : (
          <ScrollView style={styles.page}>
            <FunctionGrid routers={routers} formData={formDatas} userName={nickName || userInfo!.name} navigation={this.props.navigation} />
          </ScrollView>
        )}
      </>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, marginTop: containerMarginTop, backgroundColor: theme.fill_body } });
