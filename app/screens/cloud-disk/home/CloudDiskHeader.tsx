import { observer } from 'mobx-react';
import { StyleSheet, Text } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { OrganisationPicker } from '../../../ui/organisations/OrganisationPicker';
import { theme } from '../../../ui/theme';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { openTypeFilter } from '../openTypeFilter';
import type { CloudDiskMainStore } from './CloudDiskMainStore';

const Title = () => <Text style={styles.title}>云盘</Text>;

export const CloudDiskHeader = observer(({ store }: { store: CloudDiskMainStore }) => {
  if (store.noOrg) return <Header headerLeft={Title} headerTitle="" headerRight={undefined} />;
  return (
    <Header
      headerLeft={Title}
      headerTitle={() => <OrganisationPicker organisations={store.organisations} onChoose={store.chooseOrganisation} />}
      headerRight={() => (
        <AppHeaderButtons>
          <Item title="搜索" iconName="search" iconSize={22} onPress={() => navigate('CloudDiskSearchScreen')} />
          <FilterButton isActive={() => store.hasFilters} onPress={() => openTypeFilter(store, true)} />
        </AppHeaderButtons>
      )}
    />
  );
});

const styles = StyleSheet.create({
  title: { paddingLeft: theme.h_spacing_lg, fontSize: 18, fontWeight: 'bold', color: theme.color_text_base },
});
