import { observer } from 'mobx-react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { OwnTopBar } from '../../../crm/OwnTopBar';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { RoleHonours } from '../../../services/tasks/Certificate';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { FlatList } from '../../../ui/views/FlatList';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { Loaded } from '../../../ui/views/Loaded';

const renderRole = ({ item: { roleName, userWorkCertificateDtos = [] } }: { item: RoleHonours }) => (
  <View>
    <Text numberOfLines={1} style={styles.role}>
      {roleName}
    </Text>
    <View style={styles.grid}>
      {userWorkCertificateDtos.map(({ badge, name }, index) => (
        <View key={index} style={styles.certificate}>
          <Image source={{ uri: badge }} style={styles.badge} />
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  </View>
);

const renderHonours = (honours: RoleHonours[]) =>
  honours.length ? (
    <FlatList data={honours} keyExtractor={(_, index) => String(index)} renderItem={renderRole} />
  ) : (
    <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} emptyText="暂无荣誉" />
  );

/** The certificates that the user holds, role by role. */
@observer
export class MyHonourScreen extends BaseScreen {
  store = new RecordStore('加载中...', GrowthTaskApi.getUserHonor);

  render() {
    return (
      <View style={styles.page}>
        <FocusStatusBar barStyle="light-content" backgroundColor="rgba(44, 108, 254, 1)" />
        <OwnTopBar title="我的荣誉" />
        <View style={styles.panel}>
          <Loaded data={this.store.data} load={this.store.load}>
            {renderHonours}
          </Loaded>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#2C6CFE' },
  panel: {
    flex: 1,
    marginHorizontal: 9,
    marginBottom: FooterHeight ? 20 : 10,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: theme.fill_base,
  },
  role: { height: 64, lineHeight: 64, paddingHorizontal: 18, fontSize: 18, fontWeight: '500', color: theme.color_text_base },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  certificate: { width: '33.33%', height: 110, alignItems: 'center', paddingHorizontal: 4 },
  badge: { width: 83, height: 63 },
  name: { marginTop: 8, fontSize: 13, color: '#6C6C6C' },
});
