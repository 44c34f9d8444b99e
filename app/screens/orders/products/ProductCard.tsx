import dayjs from 'dayjs';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { fenToYuan } from '../../../services/utils/money';
import { Icon } from '../../../ui/icons';
import { CheckMark } from '../../../ui/rows/CheckMark';
import { theme } from '../../../ui/theme';
import { ImageView } from '../../../ui/views/ImageView';
import { PopView } from '../../../ui/views/PopView';
import type { Product } from '../api/Commodity';
import { ClassSizeTag } from '../shared/ClassSizeTag';
import { PRODUCT_HEIGHT } from './catalogueRows';

const FINGER = { top: 10, bottom: 10, left: 10, right: 10 };

const day = (time: string) => dayjs(time).format('YYYY/MM/DD');

/** Tells when the hours of a product can be used. */
function ValidityHint({ validDateStart, validDateEnd }: Product) {
  const icon = useRef<View>(null);
  if (!validDateStart || !validDateEnd) return null;
  const show = () =>
    icon.current!.measureInWindow((x, y, width, height) => {
      const title = (
        <Text numberOfLines={2} style={styles.hint}>
          购买课时只可在{day(validDateStart)}~{day(validDateEnd)}内使用
        </Text>
      );
      PopView.show({ x, y, width, height }, [{ title, onPress() {} }]);
    });
  return (
    <TouchableOpacity ref={icon} accessibilityRole="button" accessibilityLabel="使用期限" hitSlop={FINGER} onPress={show}>
      <Icon name="tishi" size={16} />
    </TouchableOpacity>
  );
}

interface ProductCardProps {
  data: Product;
  /** Hours that are given beside those bought. */
  bonus: number;
  /** Whether the class is chosen. Left out where classes are not chosen one by one. */
  checked?: boolean;
  onCheck?: () => void;
  children: ReactNode;
}

/** The frame of every product. */
export function ProductCard({ data, bonus, checked = false, onCheck, children }: ProductCardProps) {
  const { avatar, name, personMin, personMax, grade, subject } = data;
  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <ImageView source={{ uri: avatar }} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
            <ValidityHint {...data} />
            <View style={styles.room} />
            {onCheck && (
              <TouchableOpacity
                accessibilityRole="checkbox"
                accessibilityLabel={name}
                aria-checked={checked}
                hitSlop={FINGER}
                onPress={onCheck}
              >
                <CheckMark state={checked ? 'all' : ''} />
              </TouchableOpacity>
            )}
          </View>
          <View style={styles.line}>
            <ClassSizeTag min={personMin} max={personMax} />
            <Text numberOfLines={1} style={styles.grade}>
              {grade} {subject || '无科目'}
            </Text>
          </View>
          <Text style={styles.bonus}>预计赠送{bonus}课时</Text>
          {children}
        </View>
      </View>
    </View>
  );
}

/** What a class costs, which is bought whole. */
export const WholePrice = ({ hours, unitPrice }: { hours: number; unitPrice: number }) => (
  <>
    <Text style={styles.bonus}>共{hours}课时</Text>
    <Text style={styles.price}>¥{fenToYuan(unitPrice * hours)}</Text>
  </>
);

export const ORANGE = '#FF781B';

const styles = StyleSheet.create({
  place: { height: PRODUCT_HEIGHT, paddingHorizontal: 8, paddingBottom: 8 },
  card: { flex: 1, flexDirection: 'row', gap: 8, padding: 10, borderRadius: 6, backgroundColor: theme.fill_base },
  picture: { width: 46, height: 46, borderRadius: 4 },
  texts: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 19, fontWeight: 'bold', color: theme.color_text_base },
  room: { flex: 1 },
  grade: { flex: 1, fontSize: 12, lineHeight: 17, color: theme.color_text_caption },
  bonus: { fontSize: 12, lineHeight: 17, color: ORANGE },
  price: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ORANGE },
  hint: { maxWidth: 240, fontSize: 13, lineHeight: 19, color: theme.color_text_base_inverse },
});
