import { Text, type TextStyle } from 'react-native';
import type { RecordFormChooser } from '../../../forms/RecordFormChooser';
import { navigate } from '../../../navigation/NavigationService';
import { FormDetailNavigateType } from '../../../services/approvals/AuditDetailInterFace';
import {
  EscortType,
  ParentVisitPurpose,
  type ParentVisitRecord,
  VisitListType,
  visitStatusNames,
} from '../../../services/visits/VisitRecord';
import type { DetailsRow } from '../../../ui/details/DetailsView';
import { isStrNull, isTimeNull } from '../../../ui/details/formatters';
import { theme } from '../../../ui/theme';

const text: TextStyle = { fontSize: theme.font_size_subhead, lineHeight: 22 };

/** Makes the text easier to hit. */
const action: TextStyle = { margin: -10, padding: 10, color: theme.brand_primary };

const Action = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Text accessibilityRole="button" style={[text, action]} onPress={onPress}>
    {title}
  </Text>
);

/** Opens the consultation plan, or lets people who may do so write one. */
function planOf({ approveId, visibleAlter }: ParentVisitRecord, planForms: RecordFormChooser) {
  if (approveId) {
    const params = { formId: approveId, type: FormDetailNavigateType.RECORD, pageTitle: '咨询预案' };
    return <Action title="查看" onPress={() => navigate('AuditDetailScreen', params)} />;
  }
  if (visibleAlter === 1) return <Action title="点击添加" onPress={() => void planForms.addRecordHandle()} />;
  return <Text style={[text, { color: theme.color_text_base }]}>{isStrNull()}</Text>;
}

const genders = ['女', '男'];

/** The rows that the details of a visit and of an appointment share. Both show the phone number in a way of their own. */
export function visitRows(data: ParentVisitRecord, planForms: RecordFormChooser, phone: DetailsRow['extra']): DetailsRow[] {
  const rows: DetailsRow[] = [
    { children: '预约时间', extra: isTimeNull(data.promiseDateTime) },
    {
      children: '预约状态',
      extra: <Text style={[text, { color: '#FF781B' }]}>{visitStatusNames[data.status]}</Text>,
      noBotBor: true,
      lowGray: true,
    },
    { children: '家长姓名', extra: isStrNull(data.pubFamilyName) },
    { children: '联系方式', extra: phone },
    { children: '学员姓名', extra: isStrNull(data.stuName) },
    { children: '性别', extra: isStrNull(genders[data.gender!]) },
    { children: '年级', extra: isStrNull(data.stuGrade) },
    { children: '学校', extra: isStrNull(data.stuSchool) },
    { children: '渠道', extra: isStrNull(data.channel) },
    { children: '随行人员类型', extra: EscortType[data.escortType!] },
    { children: '到访目的', extra: ParentVisitPurpose[data.visitingPurpose!] },
    { children: '咨询预案', extra: planOf(data, planForms) },
    { children: '邀约人', extra: isStrNull(data.inviter), noBotBor: true },
  ];
  if (data.status !== VisitListType.visit) return rows;
  return [
    ...rows,
    { topLab: '到访信息', children: '到访时间', extra: isTimeNull(data.arrivedDateTime) },
    { children: '接待人', extra: isStrNull(data.receptionist), noBotBor: true },
  ];
}
