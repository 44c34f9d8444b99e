import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fenToYuan } from '../../../services/utils/money';
import { theme } from '../../../ui/theme';
import { ImageView } from '../../../ui/views/ImageView';
import type { SelectedLine } from '../products/selection';
import { ClassSizeTag } from '../shared/ClassSizeTag';

interface ItemProps {
  data: SelectedLine;
}

const Item = ({ data: { avatar, name, periodHours, price }, beside, children }: ItemProps & { beside: ReactNode; children: ReactNode }) => (
  <View style={styles.item}>
    <ImageView source={{ uri: avatar }} style={styles.picture} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {beside}
      </View>
      {children}
      <Text style={styles.price}>¥{fenToYuan(periodHours * price)}</Text>
    </View>
  </View>
);

const Bonus = ({ hours }: { hours: number }) => <Text style={styles.text}>预计赠送课时:{hours}课时</Text>;

/** A card whose hours the user chose. */
export const ConfirmCardItemView = ({ data }: ItemProps) => (
  <Item
    data={data}
    beside={
      <Text style={styles.text}>
        ¥{fenToYuan(data.price)}x{data.periodHours}
      </Text>
    }
  >
    <Bonus hours={data.bonus} />
  </Item>
);

/** A class, bought whole. */
export const ConfirmClassItemView = ({ data }: ItemProps) => (
  <Item data={data} beside={<ClassSizeTag min={data.personMin} max={data.personMax} />}>
    <Text style={styles.text}>购买课时:{data.periodHours}课时</Text>
    <Bonus hours={data.bonus} />
  </Item>
);

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 12, paddingVertical: 10 },
  picture: { width: 67, height: 67, borderRadius: 4 },
  texts: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 20, color: theme.color_text_base },
  text: { fontSize: 13, lineHeight: 18, color: theme.color_text_caption },
  price: { fontSize: 15, lineHeight: 20, color: '#FF781B' },
});
