import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import type { CheckedPanel } from './DepartureDetectionStore';
import { PersonnelDetectionItemCheckStatus } from './panels';

const marks = {
  [PersonnelDetectionItemCheckStatus.done]: { text: '已处理', color: '#62AE0F', backgroundColor: '#E3F8CB' },
  [PersonnelDetectionItemCheckStatus.auto]: { text: '离职后自动处理', color: '#FF8800', backgroundColor: '#FEEAEB' },
  [PersonnelDetectionItemCheckStatus.todo]: { text: '处理中', color: '#FF3F56', backgroundColor: '#FEEAEB' },
};

const TURN = { duration: 300, easing: Easing.out(Easing.ease), useNativeDriver: true };

interface DetectionPanelProps {
  panel: CheckedPanel;
  isOpen: boolean;
  onPress: () => void;
}

/** One thing that somebody hands over; a tap shows how far it is. */
export function DetectionPanel({ panel: { title, type, boxes }, isOpen, onPress }: DetectionPanelProps) {
  const { width } = useWindowDimensions();
  const [openness] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  useEffect(() => {
    Animated.timing(openness, { ...TURN, toValue: isOpen ? 1 : 0 }).start();
  }, [isOpen, openness]);
  const arrow = { transform: [{ rotate: openness.interpolate({ inputRange: [0, 1], outputRange: ['180deg', '0deg'] }) }] };
  const slide = openness.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  const { text, ...colours } = marks[type];
  return (
    <View style={[styles.panel, !isOpen && styles.closed]}>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel={title} aria-expanded={isOpen} style={styles.head} onPress={onPress}>
        <Text style={styles.title}>{title}</Text>
        <Text style={[styles.mark, colours]}>{text}</Text>
        <Animated.View style={[styles.arrow, arrow]}>
          <Icon name="shangjiantou" size={16} color="#9B9B9B" />
        </Animated.View>
      </TouchableOpacity>
      {isOpen && (
        <Animated.View style={[styles.boxes, { opacity: openness, transform: [{ translateX: slide }] }]}>
          {boxes.map((box) => (
            <View key={box.subTitle} style={styles.box}>
              <Text style={styles.subTitle}>{box.subTitle}</Text>
              <Text style={styles.content}>{box.content}</Text>
            </View>
          ))}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { marginHorizontal: 15, overflow: 'hidden' },
  closed: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.border_color_base },
  head: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { fontSize: 17, color: '#262626' },
  mark: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, overflow: 'hidden', fontSize: 12 },
  arrow: { marginLeft: 'auto' },
  boxes: { gap: 10, paddingBottom: 15 },
  box: {
    gap: 6,
    padding: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.border_color_base,
    borderRadius: 6,
  },
  subTitle: { fontSize: 15, color: '#262626' },
  content: { fontSize: 16, lineHeight: 22, color: theme.color_text_caption },
});
