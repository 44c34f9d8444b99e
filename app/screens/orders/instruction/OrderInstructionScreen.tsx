import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { theme } from '../../../ui/theme';
import { BLUE_GRADIENT } from '../../../ui/views/LGButton';
import { Loaded } from '../../../ui/views/Loaded';
import { CommodityApi } from '../api/CommodityApi';
import { MyOrderApi } from '../api/MyOrderApi';
import type { OrderConfig } from '../api/OrderDetail';
import { bonusRows, discountInfo, priceRows } from './explain';

type OrderInstructionParams =
  { reqType: 'Order'; reqParams: { id: string; version: number; gradeId: string } } | { reqType: 'MyOrder'; reqParams: { id: string } };

const NOTES = [
  '注释:①赠送课时为消耗某标准值购买课时，可以获得该标准值对应的赠送课时，且优先消耗赠送课时；累计赠送课时为消耗该标准值购买课时，获得的赠送课时之和。',
  '②课时单次购买、单次累计赠送',
];

const Title = ({ children }: { children: string }) => (
  <View style={styles.title}>
    <LinearGradient colors={BLUE_GRADIENT} style={styles.bar} />
    <Text accessibilityRole="header" style={styles.titleText}>
      {children}
    </Text>
  </View>
);

const Row = ({ cells, isHead = false }: { cells: string[]; isHead?: boolean }) => (
  <View style={[styles.row, isHead && styles.head]}>
    {cells.map((cell, index) => (
      <View key={index} style={[styles.cell, index > 0 && styles.next]}>
        <Text style={styles.cellText}>{cell}</Text>
      </View>
    ))}
  </View>
);

const Rows = ({ rows }: { rows: string[][] }) => rows.map((cells) => <Row key={cells[0]} cells={cells} />);

function Instruction({ config }: { config: OrderConfig }) {
  const discounts = discountInfo(config);
  const bonuses = bonusRows(config);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Title>课时单价</Title>
      <Text style={styles.text}>年级：{config.prices?.[0]?.grade}</Text>
      <View style={styles.table}>
        <Row isHead cells={['课时(K)', '单价(元)']} />
        <Rows rows={priceRows(config)} />
      </View>
      <Title>优惠活动</Title>
      {!discounts.length && <Text style={styles.text}>暂无</Text>}
      {discounts.map(({ title, text }, index) => (
        <Fragment key={index}>
          <Text style={styles.text}>{title}</Text>
          <Text style={styles.text}>{text}</Text>
        </Fragment>
      ))}
      <Title>赠送课时规则</Title>
      {bonuses.length ? (
        <>
          <View style={styles.table}>
            <Row isHead cells={['消耗购买课时\n标准值(K)', '赠送课时(K)', '累计赠送课时(K)']} />
            <Rows rows={bonuses} />
          </View>
          {NOTES.map((note) => (
            <Text key={note} style={styles.note}>
              {note}
            </Text>
          ))}
        </>
      ) : (
        <Text style={styles.text}>暂无</Text>
      )}
    </ScrollView>
  );
}

/** The rules by which a product is sold, or an order was. */
@observer
export class OrderInstructionScreen extends BaseScreen<OrderInstructionParams> {
  store = new RecordStore('', () => {
    const params = this.params;
    return params.reqType === 'Order' ? CommodityApi.orderConfigInfo(params.reqParams) : MyOrderApi.orderConfigInfo(params.reqParams);
  });

  render() {
    return (
      <Loaded data={this.store.data} load={this.store.load}>
        {(config) => <Instruction config={config} />}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: theme.fill_base },
  content: { paddingHorizontal: 20, paddingBottom: 30 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 24, marginBottom: 12 },
  bar: { width: 4, height: 16, borderRadius: 2 },
  titleText: { fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  text: { fontSize: 14, lineHeight: 24, color: theme.color_text_paragraph },
  table: { marginTop: 8, borderWidth: StyleSheet.hairlineWidth, borderBottomWidth: 0, borderColor: theme.border_color_base },
  row: { minHeight: 44, flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth, borderColor: theme.border_color_base },
  head: { backgroundColor: '#EAF6FF' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 4 },
  next: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: theme.border_color_base },
  cellText: { fontSize: 14, lineHeight: 20, color: theme.color_text_base, textAlign: 'center' },
  note: { marginTop: 10, fontSize: 12, lineHeight: 18, color: theme.color_text_caption },
});
