import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { callColor } from '../../../crm/parents/callParent';
import { callVisitor } from '../../../crm/visits/callVisitor';
import { AppStore } from '../../../services/AppStore';
import type { VisitRecord } from '../../../services/visits/VisitRecord';
import { isTimeNull } from '../../../ui/details/formatters';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

export const NOTHING = '无';

interface VisitCardProps {
  visit: VisitRecord;
  /** Whether the parent has signed, beside the name. */
  showsSign?: boolean;
  /** At the right of the first line. */
  extra?: ReactNode;
  /** Lines with facts. */
  children: ReactNode;
  /** The buttons below them. */
  actions?: ReactNode;
}

/** A visit or an appointment in a list. Its height is fixed, so nothing in it wraps. */
export const VisitCard = ({ visit, showsSign, extra, children, actions }: VisitCardProps) => (
  <View style={styles.place}>
    <View style={styles.card}>
      <View style={styles.head}>
        <Icon name="yuyueriqi" size={16} />
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.time}>
          预约到访时间:{isTimeNull(visit.promiseDateTime, NOTHING)}
        </Text>
        {extra}
      </View>
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {visit.pubFamilyName}
          </Text>
          {showsSign && <SignBadge isSigned={!!visit.signStatus} />}
        </View>
        {children}
      </View>
      {actions && <View style={styles.actions}>{actions}</View>}
    </View>
  </View>
);

function SignBadge({ isSigned }: { isSigned: boolean }) {
  const color = isSigned ? '#5FC329' : '#F5A623';
  return <Text style={[styles.badge, { color, borderColor: color }]}>{isSigned ? '已签约' : '未签约'}</Text>;
}

/** One fact, or two side by side. */
export const FactLine = ({ children }: { children: ReactNode }) => <View style={styles.line}>{children}</View>;

export const Fact = ({ label, children }: { label: string; children?: ReactNode }) => (
  <Text numberOfLines={1} style={styles.fact}>
    {label}:{children}
  </Text>
);

const genders = ['女', '男'];

/** The child, as both screens show it. */
export const ChildFacts = ({ visit: { stuName, stuGender, stuSchool, stuGrade } }: { visit: VisitRecord }) => (
  <>
    <FactLine>
      <Fact label="学员姓名">{stuName || NOTHING}</Fact>
      <Fact label="性别">{genders[stuGender!] ?? NOTHING}</Fact>
    </FactLine>
    <FactLine>
      <Fact label="学校">{stuSchool || NOTHING}</Fact>
      <Fact label="年级">{stuGrade || NOTHING}</Fact>
    </FactLine>
  </>
);

/** How often the parent has come, and how long ago the last time was. */
export const VisitCount = ({ visit: { visitCount, lastTime = visitCount ? 0 : -1 } }: { visit: VisitRecord }) => (
  <Fact label="到访次数">
    {visitCount ? `${visitCount}次` : '0'}
    {lastTime > -1 && `(距离上次到访${lastTime}天)`}
  </Fact>
);

/** Calls the parent. The colour of its telephone says whether somebody is being called. */
export const ContactLine = observer(({ visit, phone }: { visit: VisitRecord; phone: string }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={`呼叫${visit.pubFamilyName}`}
    hitSlop={CLOSE}
    disabled={!!AppStore.isCalling.key}
    style={[styles.line, styles.contact]}
    onPress={() => callVisitor(visit)}
  >
    <Text style={styles.phone}>联系方式:{phone}</Text>
    <Icon name="dianhua" size={16} color={callColor(visit.pubFamilyId)} />
  </TouchableOpacity>
));

interface CardButtonProps {
  title: string;
  icon: IconName;
  /** After the title. */
  iconLast?: boolean;
  disabled?: boolean;
  /** A disabled button looks like the others. */
  staysBright?: boolean;
  onPress: () => void;
}

export const CardButton = ({ title, icon, iconLast, disabled, staysBright, onPress }: CardButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    style={[styles.button, iconLast && styles.reversed, disabled && !staysBright && styles.dimmed]}
    onPress={onPress}
  >
    <Icon name={icon} size={16} color={theme.brand_primary} />
    <Text numberOfLines={1} style={styles.buttonText}>
      {title}
    </Text>
  </TouchableOpacity>
);

const CLOSE = { top: 2, bottom: 2 };
const LINE = 26;

const styles = StyleSheet.create({
  place: { flex: 1, paddingBottom: theme.v_spacing_md },
  card: { flex: 1, backgroundColor: theme.fill_base },
  head: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  time: { flex: 1, fontSize: 14, color: theme.color_text_paragraph },
  facts: { flex: 1, justifyContent: 'center', paddingHorizontal: theme.h_spacing_lg },
  line: { height: LINE, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  badge: { paddingHorizontal: 6, paddingVertical: 1, borderWidth: 1, borderRadius: 3, fontSize: 11 },
  fact: { flex: 1, fontSize: 13, color: theme.color_text_paragraph },
  contact: { alignSelf: 'flex-start' },
  /** The telephones stand below each other. */
  phone: { minWidth: 162, fontSize: 13, color: theme.color_text_paragraph },
  actions: {
    height: 44,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, paddingHorizontal: 8 },
  reversed: { flexDirection: 'row-reverse' },
  dimmed: { opacity: 0.3 },
  buttonText: { flexShrink: 1, fontSize: 14, color: theme.brand_primary },
});
