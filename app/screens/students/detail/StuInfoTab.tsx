import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import { navigate } from '../../../navigation/NavigationService';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { stuTabStyles } from './stuTabStyles';

interface StuInfoTabProps {
  tabLabel: string;
  data: StudentRecord & { isStuLib?: boolean };
}

const Row = ({ label, children }: { label: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{children}</Text>
  </View>
);

export function StuInfoTab({ data }: StuInfoTabProps) {
  const { id, name, gender, grade, school, address, isStuLib } = data;
  const edit = () => navigate('StuEditInfoScreen', { id, name, gender, grade, address, school });
  return (
    <CardPage>
      <RecordCard style={stuTabStyles.card}>
        <View style={styles.head}>
          <Text style={stuTabStyles.title}>学员信息</Text>
          {!isStuLib && (
            <TouchableOpacity accessibilityRole="button" accessibilityLabel="编辑学员信息" hitSlop={12} onPress={edit}>
              <Icon name="xiugaifuzhi" size={14} color={theme.brand_primary} />
            </TouchableOpacity>
          )}
        </View>
        <Row label="姓名：">{name}</Row>
        <Row label="年级：">{grade}</Row>
        <Row label="学校：">{school || '暂无'}</Row>
        <Row label="家庭住址: ">{address || '暂无'}</Row>
      </RecordCard>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  row: { flexDirection: 'row' },
  label: { fontSize: 14, lineHeight: 20, color: theme.color_text_caption },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_base },
});
