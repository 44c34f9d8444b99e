import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { OwnTopBar } from '../../../crm/OwnTopBar';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Icon } from '../../../ui/icons';
import { CountLine } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { PopoverMenu } from '../../../ui/views/PopoverMenu';
import { InWindow } from '../../../ui/window/windowSize';
import { levelOf, RoleSwitch } from '../shared/RoleSwitch';
import { TaskList } from '../shared/TaskList';
import { MyTaskListStore, type TaskListParams } from './MyTaskListStore';
import { TaskBanner } from './TaskBanner';

@observer
export class MyTaskListScreen extends BaseScreen<TaskListParams> {
  store = new MyTaskListStore(this.params);

  renderRole() {
    const { selectRole, roles, hasNoRole, onChangeRole } = this.store;
    const level = levelOf(selectRole);
    return (
      <View style={styles.role}>
        <Text numberOfLines={1} style={styles.name}>
          {selectRole.name || (hasNoRole && '暂无角色')}
        </Text>
        {!!level && <Text style={styles.level}>{level}</Text>}
        <RoleSwitch roles={roles} value={selectRole.id} onChange={onChangeRole} />
      </View>
    );
  }

  renderHeader() {
    const { popoverItemOnClick, dumpGrowthPath } = this.store;
    const role = this.renderRole();
    return (
      <InWindow>
        {({ width, height }) => {
          // On an unfolded phone the tasks need room, too.
          const size = { width, height: Math.min(0.7 * width, 0.4 * height) };
          return (
            <View style={[styles.header, size]}>
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel="成长路径"
                activeOpacity={0.9}
                style={StyleSheet.absoluteFill}
                onPress={dumpGrowthPath}
              >
                <TaskBanner {...size} />
              </TouchableOpacity>
              <OwnTopBar title="我的任务">
                <TouchableOpacity
                  accessibilityRole="button"
                  accessibilityLabel="我的荣誉"
                  hitSlop={9}
                  onPress={() => navigate('MyHonourScreen')}
                >
                  <Icon name="rongyu" size={22} color="#fff" />
                </TouchableOpacity>
                <PopoverMenu
                  isDark
                  label="更多"
                  entries={[
                    { text: '搜索', icon: 'search', onPress: () => popoverItemOnClick('TaskSearchScreen') },
                    { text: '筛选', icon: 'Pathfuzhi', onPress: () => popoverItemOnClick('TaskFilterScreen') },
                  ]}
                >
                  <Icon name="gengduo1" size={22} color="#fff" />
                </PopoverMenu>
              </OwnTopBar>
              {role}
            </View>
          );
        }}
      </InWindow>
    );
  }

  render() {
    const { store } = this;
    return (
      <View style={styles.page}>
        <FocusStatusBar barStyle="light-content" backgroundColor="rgba(255,202,0,1)" />
        {this.renderHeader()}
        <TaskList
          store={store}
          renderHead={() => <CountLine title="任务总个数：" count={store.total} />}
          renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoTask} emptyText="暂无任务" style={styles.empty} />}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  header: { justifyContent: 'space-between' },
  // Touches beside the button go through to the picture below.
  role: { alignItems: 'flex-start', gap: 8, padding: 20, paddingRight: 130, pointerEvents: 'box-none' },
  name: { fontSize: 24, lineHeight: 32, fontWeight: 'bold', color: '#fff', pointerEvents: 'none' },
  level: {
    height: 24,
    lineHeight: 24,
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 13,
    fontWeight: 'bold',
    color: '#B45309',
    backgroundColor: '#FFF3C4',
    pointerEvents: 'none',
  },
  empty: { paddingTop: 48 },
});
