import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { FormDetailNavigateType } from '../../../services/approvals/AuditDetailInterFace';
import { ChoiceMark } from '../../../ui/rows/ChoiceMark';
import { theme } from '../../../ui/theme';
import { LGButton } from '../../../ui/views/LGButton';
import type { RecommendForm } from '../api/RecommendApi';
import type { RecommendFormListStore } from './RecommendFormListStore';

export const ROW_HEIGHT = 175;
const FINGER = { top: 14, bottom: 14, left: 20, right: 14 };

const Person = ({ label, people }: { label: string; people?: { name: string }[] }) => (
  <Text numberOfLines={1} style={styles.label}>
    {label}
    <Text style={styles.name}>{people?.[0]?.name}</Text>
  </Text>
);

interface RecommendFormRowProps {
  store: RecommendFormListStore;
  form: RecommendForm;
}

export const RecommendFormRow = observer(({ store, form }: RecommendFormRowProps) => {
  const { recommendNo, referrer, submitter } = form;
  const isChosen = store.chosen?.recommendNo === recommendNo;
  const open = () => navigate('AuditDetailScreen', { formId: recommendNo, type: FormDetailNavigateType.RECORD_READONLY });
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.number}>
          推荐编号：{recommendNo}
        </Text>
        <TouchableOpacity
          accessibilityRole="radio"
          accessibilityLabel={recommendNo}
          aria-checked={isChosen}
          hitSlop={FINGER}
          onPress={() => store.checkList(form)}
        >
          <ChoiceMark chosen={isChosen} />
        </TouchableOpacity>
      </View>
      <Person label="推荐人：" people={referrer} />
      <Person label="提交人：" people={submitter} />
      <LGButton style={styles.button} onPress={open}>
        查看推荐单
      </LGButton>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    width: '90%',
    height: ROW_HEIGHT - 12,
    marginTop: 12,
    alignSelf: 'center',
    paddingHorizontal: theme.h_spacing_lg,
    borderRadius: 8,
    backgroundColor: theme.fill_base,
  },
  head: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    marginBottom: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.border_color_base,
  },
  number: { flexShrink: 1, fontSize: 14, color: theme.color_text_base },
  label: { fontSize: 13, lineHeight: 26, color: theme.color_text_caption },
  name: { color: theme.color_text_base },
  button: { width: 140, marginTop: 6, alignSelf: 'center' },
});
