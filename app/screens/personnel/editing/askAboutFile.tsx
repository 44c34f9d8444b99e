import { StyleSheet, Text, View } from 'react-native';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { theme } from '../../../ui/theme';
import type { EmployeeFile } from '../api';

/** Asks whether a new colleague is the person who worked here before. The phone's back key answers nothing. */
export const askAboutFile = ({ name, phone, orgName }: EmployeeFile, onAnswer: (isSame: boolean) => void) =>
  ModalAlert({
    // The kit would centre a title.
    content: (
      <View style={styles.facts}>
        <Text style={styles.title}>该员工曾在本公司任职，是否确认复职并关联该员工的人事档案？</Text>
        <Text style={styles.fact}>曾任职员工姓名：{name}</Text>
        <Text style={styles.fact}>手机号：{phone}</Text>
        <Text style={styles.fact}>离职前任职机构：{orgName?.join(',')}</Text>
      </View>
    ),
    cancelStr: '是新员工\n不关联人事档案',
    cancelStyle: styles.newcomer,
    cancelOnPress: () => onAnswer(false),
    confirmStr: '是该员工\n添加并关联人事档案',
    confirmStyle: styles.same,
    onPress: () => onAnswer(true),
    onBackKey: () => {},
  });

const styles = StyleSheet.create({
  title: { marginBottom: 6, fontSize: 16, lineHeight: 23, color: theme.color_text_base },
  facts: { alignSelf: 'stretch', gap: 6 },
  fact: { fontSize: 14, lineHeight: 20, color: theme.color_text_paragraph },
  newcomer: { color: '#999999', fontSize: 13, lineHeight: 19, textAlign: 'center' },
  same: { color: '#45B6F8', fontSize: 13, lineHeight: 19, textAlign: 'center' },
});
