import { computed } from 'mobx';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { notice } from '../../../services/notices/notice';
import { fenToYuan } from '../../../services/utils/money';
import { useNeedWrap } from '../../../ui/window/windowSize';
import { type Product, type ProductSection, SectionType } from '../api/Commodity';
import { getBonus } from '../api/pricing';
import { HoursStepper } from '../shared/HoursStepper';
import type { AddOrderStore } from './AddOrderStore';
import type { IndexPath } from './catalogueRows';
import { ORANGE, ProductCard, WholePrice } from './ProductCard';
import { finishHours, type SelectedLine } from './selection';

interface ProductProps {
  store: AddOrderStore;
  section: ProductSection;
  data: Product;
  indexPath: IndexPath;
}

/** Draws the card again only when its own line has changed. */
function useLine({ store, data, indexPath }: ProductProps) {
  const [line] = useState(() => computed(() => store.lineAt(indexPath, data.id)));
  return line.get();
}

/** Before any hours are chosen it shows the lowest price, with "起". */
function priceLabel({ prices }: ProductSection, line?: SelectedLine) {
  const amounts = (prices ?? []).map(({ price = 0 }) => price);
  const lowest = amounts.length ? Math.min(...amounts) : 0;
  if (amounts.every((price) => price === lowest)) return `¥${fenToYuan(lowest)}`;
  return line?.price ? `¥${fenToYuan(line.price)}` : `¥${fenToYuan(lowest)}起`;
}

/** A product of which the user chooses the hours. */
const PeriodProductCard = observer((props: ProductProps) => {
  const { store, section, data, indexPath } = props;
  const line = useLine(props);
  const isNarrow = useNeedWrap();
  const hours = line?.periodHours ?? 0;
  const finish = (typed: number) => {
    const { hours: kept, message } = finishHours(typed, data);
    if (message) notice.text(message);
    if (kept !== hours) store.modPeriod(data.id, kept, indexPath);
    return kept;
  };
  return (
    <ProductCard data={data} bonus={getBonus(hours, section.presentPeriods)}>
      <View style={isNarrow ? styles.narrow : styles.price}>
        <Text numberOfLines={1} style={styles.amount}>
          {priceLabel(section, line)}
        </Text>
        <HoursStepper
          label={`${data.name}课时`}
          min={data.periodMin}
          max={data.periodMax}
          step={data.consumeUnit || 1}
          value={hours || ''}
          onChangeText={(value) => store.modPeriod(data.id, parseInt(String(value), 10), indexPath)}
          onEndEditing={finish}
          style={styles.stepper}
        />
      </View>
    </ProductCard>
  );
});

/** A class: it is bought with all its hours. */
const ClassProductCard = observer((props: ProductProps) => {
  const { store, section, data, indexPath } = props;
  const checked = !!useLine(props);
  return (
    <ProductCard
      data={data}
      bonus={getBonus(data.totalPeriod, section.presentPeriods)}
      checked={checked}
      onCheck={() => (checked ? store.delPeriod(data.id, indexPath.section) : store.addPeriod(data, indexPath))}
    >
      <WholePrice hours={data.totalPeriod} unitPrice={section.prices?.[0]?.price ?? 0} />
    </ProductCard>
  );
});

/** A class of a package: the package is bought as a whole. */
const PackageProductCard = ({ store, section, data, indexPath }: ProductProps) => (
  <ProductCard data={data} bonus={getBonus(data.totalPeriod, section.presentPeriods)}>
    <WholePrice hours={data.totalPeriod} unitPrice={store.getPkgUnitPrice(indexPath.section)} />
  </ProductCard>
);

export const cards = {
  [SectionType.period]: PeriodProductCard,
  [SectionType.classes]: ClassProductCard,
  [SectionType.pkg]: PackageProductCard,
};

const styles = StyleSheet.create({
  price: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  narrow: { gap: 4, alignItems: 'flex-start' },
  stepper: { width: 98 },
  amount: { flexGrow: 1, flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ORANGE },
});
