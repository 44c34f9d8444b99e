import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import { callColor } from '../../../crm/parents/callParent';
import { AppStore } from '../../../services/AppStore';
import type { FamilyContact, OtherContact, StudentContacts } from '../../../services/students/StudentRecord';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { LGButton } from '../../../ui/views/LGButton';
import { stuTabStyles } from './stuTabStyles';

type Callable = Pick<FamilyContact, 'name' | 'phone'>;

interface StuContactsTabProps {
  tabLabel: string;
  data: StudentContacts;
  onParentCall: (contact: Callable) => void;
  onFamilyMemberCall: (contact: OtherContact) => void;
  onEditBtnPress: (contact: OtherContact) => void;
  onActionBtnPress: () => void;
  onDelBtnPress: (contact: OtherContact) => void;
}

const Fact = ({ label, children, lines }: { label: string; children?: string; lines?: number }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={lines} style={styles.value}>
      {children || '暂无'}
    </Text>
  </View>
);

const Phone = observer(({ phone }: { phone: string }) => (
  <View style={styles.row}>
    <Text style={styles.phone}>{phone}</Text>
    <Icon name="dianhua" size={18} color={callColor(phone)} />
  </View>
));

/** A parent's phone number. A tap on its row calls it, unless another call is going on. */
const ParentPhone = observer(
  ({ contact, onCall, children }: { contact: Callable; onCall: (contact: Callable) => void; children: ReactNode }) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`拨打${contact.phone}`}
      disabled={!!AppStore.isCalling.key}
      style={styles.row}
      onPress={() => onCall(contact)}
    >
      {children}
      <Phone phone={contact.phone} />
    </TouchableOpacity>
  ),
);

function Parent({ parent, onCall }: { parent: FamilyContact; onCall: (contact: Callable) => void }) {
  const { name, phone, backPhones, address, workName, position, edu, degree } = parent;
  return (
    <RecordCard style={stuTabStyles.card}>
      <Fact label="家长姓名：">{name}</Fact>
      {phone ? (
        <ParentPhone contact={{ name, phone }} onCall={onCall}>
          <Text style={styles.label}>联系方式：</Text>
        </ParentPhone>
      ) : (
        <Fact label="联系方式：" />
      )}
      {backPhones?.map((backup, index) => (
        <ParentPhone key={index} contact={{ name, phone: backup }} onCall={onCall}>
          <Text style={styles.label}>备用电话</Text>
          <View style={styles.badge}>
            <Text style={styles.place}>{index + 1}</Text>
          </View>
          <Text style={styles.label}>：</Text>
        </ParentPhone>
      ))}
      {!backPhones?.length && <Fact label="备用电话：" />}
      <Fact label="家庭地址：">{address}</Fact>
      <Fact label="工作单位：" lines={2}>
        {workName}
      </Fact>
      <Fact label="职位：">{position}</Fact>
      <Fact label="学历：">{edu}</Fact>
      <Fact label="学位：">{degree}</Fact>
    </RecordCard>
  );
}

const SmallButton = ({ title, color, onPress }: { title: string; color: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={8} style={[styles.small, { borderColor: color }]} onPress={onPress}>
    <Text style={[styles.smallText, { color }]}>{title}</Text>
  </TouchableOpacity>
);

/** Everybody who can be called about a student. */
export function StuContactsTab({ data, ...on }: StuContactsTabProps) {
  const { contacts, otherContacts } = data;
  return (
    <CardPage>
      {contacts?.map((parent, index) => (
        <Parent key={index} parent={parent} onCall={on.onParentCall} />
      ))}
      {!!otherContacts?.length && (
        <RecordCard style={stuTabStyles.card}>
          <Text style={stuTabStyles.title}>其他联系人</Text>
          <View>
            {otherContacts.map((contact, index) => (
              <View key={contact.id} style={[styles.other, index > 0 && styles.divided]}>
                <TouchableOpacity accessibilityRole="button" style={styles.person} onPress={() => on.onFamilyMemberCall(contact)}>
                  <Text numberOfLines={1} style={styles.name}>
                    {contact.name}：
                  </Text>
                  <Phone phone={contact.phone} />
                </TouchableOpacity>
                <SmallButton title="修改" color={theme.brand_primary} onPress={() => on.onEditBtnPress(contact)} />
                <SmallButton title="删除" color="#FF3F56" onPress={() => on.onDelBtnPress(contact)} />
              </View>
            ))}
          </View>
        </RecordCard>
      )}
      <LGButton colors={['#7ED957', '#4CC764']} style={styles.add} onPress={on.onActionBtnPress}>
        <Text style={styles.addText}>+添加其他联系人</Text>
      </LGButton>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 14, lineHeight: 20, color: theme.color_text_caption },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_base },
  phone: { marginRight: 8, fontSize: 14, lineHeight: 20, color: theme.color_link },
  badge: {
    width: 14,
    height: 14,
    marginLeft: 2,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.color_link,
  },
  place: { fontSize: 10, lineHeight: 14, color: '#fff' },
  other: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: theme.border_color_base },
  // A long name has a line of its own, above the number.
  person: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingVertical: 4 },
  name: { maxWidth: '100%', fontSize: 14, lineHeight: 20, color: theme.color_text_base },
  small: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12, borderWidth: 1 },
  smallText: { fontSize: 12 },
  add: { width: '50%', alignSelf: 'center' },
  addText: { fontSize: 14 },
});
