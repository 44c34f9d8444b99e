import { observer } from 'mobx-react';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import { callColor, callParent } from '../../../crm/parents/callParent';
import { navigate } from '../../../navigation/NavigationService';
import { AppStore } from '../../../services/AppStore';
import type { ParentRecord } from '../../../services/parents/ParentRecord';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import type { ParentTab } from './ParentTab';

const NOTHING = '暂无';

/** Makes a label of two characters as wide as one of four. */
const spread = (word: string) => `${word[0]}       ${word[1]}：`;

const Row = ({ label, children }: { label: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{children || NOTHING}</Text>
  </View>
);

const listed = (texts?: string[]) => texts?.join('、');

interface CardProps {
  title: string;
  /** Without it the card can only be read. */
  onEdit?: () => void;
  children: ReactNode;
}

const Card = ({ title, onEdit, children }: CardProps) => (
  <RecordCard style={styles.card}>
    <View style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      {onEdit && (
        <TouchableOpacity accessibilityRole="button" accessibilityLabel={`编辑${title}`} hitSlop={12} onPress={onEdit}>
          <Icon name="xiugaifuzhi" size={15} />
        </TouchableOpacity>
      )}
    </View>
    {children}
  </RecordCard>
);

/** A number of the parent; the whole row calls it. */
const PhoneRow = observer(({ parent, phone, children }: { parent: ParentRecord; phone: string; children: ReactNode }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={`拨打${phone}`}
    disabled={!!AppStore.isCalling.key}
    style={styles.row}
    onPress={() => callParent({ ...parent, phone })}
  >
    {children}
    <Text style={styles.phone}>{phone}</Text>
    <Icon name="dianhua" size={18} color={callColor(parent.id)} />
  </TouchableOpacity>
));

const BackupRow = ({ parent, place }: { parent: ParentRecord; place: number }) => (
  <PhoneRow parent={parent} phone={parent.backPhones![place].phone}>
    <View style={styles.backup}>
      <Text style={styles.text}>备用电话</Text>
      <View style={styles.badge}>
        <Text style={styles.place}>{place + 1}</Text>
      </View>
      <Text style={styles.text}>：</Text>
    </View>
  </PhoneRow>
);

interface ParentInfoTabProps extends ParentTab {
  parentDetail: ParentRecord;
}

/** What is known of a parent, and what they look for. */
export function ParentInfoTabView({ id, parentDetail: parent, disableEdit }: ParentInfoTabProps) {
  const [isOpen, setOpen] = useState(false);
  const { name, registerName, phone, address, workName, position, edu, degree, note, consultationIntention } = parent;
  const backPhones = parent.backPhones ?? [];
  const { stuSchool, intentionGrade, intentionSubjects, coachingPurposes } = consultationIntention ?? {};
  const edit = () => navigate('ParentDetailModifyInfomationScreen', { id });
  const editIntention = () => navigate('ConsultIntentionEditScreen', { id, initialSelection: consultationIntention });
  return (
    <CardPage>
      <Card title="家长信息" onEdit={disableEdit ? undefined : edit}>
        <Row label="家长姓名：">{name}</Row>
        <Row label="注册姓名：">{registerName}</Row>
        {phone ? (
          <PhoneRow parent={parent} phone={phone}>
            <Text style={styles.label}>联系方式：</Text>
          </PhoneRow>
        ) : (
          <Row label="联系方式：" />
        )}
        {backPhones.length ? <BackupRow parent={parent} place={0} /> : <Row label="备用电话：" />}
        {isOpen && (
          <>
            {backPhones.slice(1).map((_, index) => (
              <BackupRow key={index} parent={parent} place={index + 1} />
            ))}
            <Row label="家庭住址：">{address}</Row>
            <Row label="工作单位：">{workName}</Row>
            <Row label={spread('职位')}>{position}</Row>
            <Row label={spread('学历')}>{edu}</Row>
            <Row label={spread('学位')}>{degree}</Row>
            <Row label={spread('备注')}>{note}</Row>
          </>
        )}
        <TouchableOpacity accessibilityRole="button" style={styles.fold} hitSlop={8} onPress={() => setOpen(!isOpen)}>
          <Text style={styles.foldText}>{isOpen ? '收起' : '展开'}</Text>
          <Icon name={isOpen ? 'shangjiantou' : 'xialajiantou1'} size={10} color={theme.color_text_caption} />
        </TouchableOpacity>
      </Card>
      <Card title="咨询意向" onEdit={disableEdit ? undefined : editIntention}>
        <Row label="学生学校：">{stuSchool}</Row>
        <Row label="意向年级：">{intentionGrade}</Row>
        <Row label="意向科目：">{listed(intentionSubjects)}</Row>
        <Row label="辅导目的：">{listed(coachingPurposes)}</Row>
      </Card>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: theme.h_spacing_lg, paddingBottom: theme.v_spacing_lg },
  head: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: theme.v_spacing_sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  title: { fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  row: { minHeight: 32, paddingVertical: 6, flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { minWidth: 76, fontSize: 14, lineHeight: 20, color: theme.color_text_caption },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_paragraph },
  phone: { fontSize: 14, lineHeight: 20, color: '#17AAFF' },
  backup: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_caption },
  badge: { width: 14, height: 14, borderRadius: 7, alignItems: 'center', justifyContent: 'center', backgroundColor: '#BFBFBF' },
  place: { fontSize: 10, lineHeight: 14, color: '#fff' },
  fold: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 24,
    marginTop: theme.v_spacing_md,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: '#F2F2F2',
  },
  foldText: { fontSize: 12, color: theme.color_text_caption },
});
