import { computed } from 'mobx';
import { observer } from 'mobx-react';
import { createRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { CheckMark } from '../../../ui/rows/CheckMark';
import { theme } from '../../../ui/theme';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { type FlatList } from '../../../ui/views/FlatList';
import { KeyboardSpace } from '../../../ui/views/KeyboardSpace';
import { Loaded } from '../../../ui/views/Loaded';
import { OnEvent, OnEventInFront } from '../../../ui/views/OnEvent';
import { type ProductSection, SectionType } from '../api/Commodity';
import { type AddOrderParams, AddOrderStore } from './AddOrderStore';
import { BottomBar } from './BottomBar';
import { type CatalogueRow, HEADER_HEIGHT } from './catalogueRows';
import { LeftFlatList, SECTION_HEIGHT } from './LeftFlatList';
import { cards } from './products';
import { RightSectionList, type SectionListHandle } from './RightSectionList';
import { SelectedOrders } from './SelectedOrders';

const FINGER = { top: 8, bottom: 8, left: 12, right: 12 };

interface SectionHeadProps {
  store: AddOrderStore;
  section: ProductSection;
  at: number;
}

/** The title tells how the products are sold. */
const SectionHead = observer(({ store, section, at }: SectionHeadProps) => {
  const { id, name, version, type } = section;
  const [isChosen] = useState(() => computed(() => store.selectionMap[at].children.length > 0));
  const explain = () => navigate('OrderInstructionScreen', { reqType: 'Order', reqParams: { id, version, gradeId: store.params.grade } });
  return (
    <View style={styles.head}>
      <TouchableOpacity accessibilityRole="button" hitSlop={FINGER} style={styles.title} onPress={explain}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </TouchableOpacity>
      {type === SectionType.pkg && (
        <TouchableOpacity
          accessibilityRole="checkbox"
          accessibilityLabel={name}
          aria-checked={isChosen.get()}
          hitSlop={FINGER}
          onPress={() => store.pkgOrderChanged(at)}
        >
          <CheckMark state={isChosen.get() ? 'all' : ''} />
        </TouchableOpacity>
      )}
    </View>
  );
});

/** Puts a new order together: kinds of order on the left, their products on the right. */
@observer
export class AddOrderScreen extends BaseScreen<AddOrderParams> {
  store = new AddOrderStore(this.params);
  left = createRef<FlatList>();
  right = createRef<SectionListHandle>();

  /** After an order the next one begins at the top, with the products that are sold now. */
  startAfresh = () => {
    this.onLeftItem(0);
    void this.store.fetchData();
  };

  onLeftItem = (index: number) => {
    this.store.setCurIndex(index);
    this.right.current?.showSection(index);
  };

  /** The kind of order whose products are looked at stands first on the left. */
  onSectionChange = (index: number) => {
    this.left.current?.scrollToOffset({ offset: index * SECTION_HEIGHT });
    this.store.setCurIndex(index);
  };

  renderRow = ({ section: at, row, product }: CatalogueRow) => {
    const { store } = this;
    const section = store.orderList![at];
    if (!product) return <SectionHead store={store} section={section} at={at} />;
    const Card = cards[section.type];
    return <Card store={store} section={section} data={product} indexPath={{ row, section: at }} />;
  };

  renderProducts = (sections: ProductSection[]) =>
    sections.length ? (
      <View style={styles.lists}>
        <LeftFlatList ref={this.left} store={this.store} sections={sections} onItemClick={this.onLeftItem} />
        <View style={styles.products}>
          <RightSectionList ref={this.right} sections={sections} renderRow={this.renderRow} onSectionChange={this.onSectionChange} />
        </View>
      </View>
    ) : (
      <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="该年级暂无可购买的产品" />
    );

  render() {
    const { store } = this;
    return (
      <View style={styles.page}>
        <OnEvent name="AddOrderScreenRefresh" run={store.initSelectionMap} />
        <OnEventInFront name="AddOrderScreenRefresh" run={this.startAfresh} />
        <OnEventInFront name="ProductsChanged" run={store.fetchData} />
        <AskToLeave when={() => store.totalOrderCount > 0} />
        <View style={styles.page}>
          <Loaded data={store.orderList} load={store.fetchData}>
            {this.renderProducts}
          </Loaded>
        </View>
        <BottomBar store={store} />
        <KeyboardSpace />
        <SelectedOrders store={store} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  lists: { flex: 1, flexDirection: 'row' },
  products: { flex: 1 },
  head: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  title: { flex: 1 },
  name: { fontSize: 13, color: theme.brand_primary },
});
