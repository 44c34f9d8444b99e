import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { RoleCard } from '../../../images/RoleCard';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { RoleLevel } from '../../../services/tasks/Certificate';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';
import { InWindow } from '../../../ui/window/windowSize';
import { FooterSpacer } from '../shared/FooterSpacer';
import { levelOf, RoleSwitch } from '../shared/RoleSwitch';
import { type GrowthPathParams, GrowthPathStore } from './GrowthPathStore';
import { LevelRow } from './LevelRow';

/** The levels of one of the user's roles, the highest one at the top. */
@observer
export class GrowthPathScreen extends BaseScreen<GrowthPathParams> {
  store = new GrowthPathStore(this.params);

  renderRole() {
    const { selectRole, roles, onChangeRole } = this.store;
    const level = levelOf(selectRole);
    return (
      <View style={styles.card}>
        <View style={styles.picture}>
          <InWindow>{({ width }) => <RoleCard width={SHARE * width} height={(SHARE * width) / 2} />}</InWindow>
        </View>
        <Text numberOfLines={2} style={styles.name}>
          {selectRole.name || '暂无角色'}
        </Text>
        {!!level && <Text style={styles.level}>{level}</Text>}
        <RoleSwitch roles={roles} value={selectRole.id} onChange={onChangeRole} />
      </View>
    );
  }

  renderLevels = (levels: RoleLevel[]) => {
    if (!levels.length) return <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} emptyText="暂无等级" style={styles.empty} />;
    return levels.map((level, index) => (
      <LevelRow
        key={level.id}
        level={level}
        isFirst={index === 0}
        isLast={index === levels.length - 1}
        onPress={() => this.store.onClickLevel(level)}
      />
    ));
  };

  render() {
    return (
      <ScrollView style={styles.page}>
        {this.renderRole()}
        <Loaded inCard data={this.store.data} load={this.store.initData}>
          {this.renderLevels}
        </Loaded>
        <FooterSpacer />
      </ScrollView>
    );
  }
}

/** Of the window's width. */
const SHARE = 0.85;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  card: {
    width: `${100 * SHARE}%`,
    aspectRatio: 2,
    alignSelf: 'center',
    alignItems: 'flex-start',
    gap: 8,
    marginTop: 15,
    marginBottom: 30,
    padding: 20,
  },
  picture: { position: 'absolute', left: 0, top: 0, borderRadius: 12, overflow: 'hidden' },
  name: { marginRight: 60, fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: '#fff' },
  level: { fontSize: 15, lineHeight: 20, color: '#fff' },
  empty: { paddingTop: 30 },
});
