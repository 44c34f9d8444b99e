import { useContext } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { CloudDiskItem } from '../../../services/cloud-disk/cloudDisk';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { constant } from '../../template/constant';
import { listOf, recordOf, textOf } from '../shapes';
import { labelOf } from './labelOf';
import type { SuiteProps } from './personnelViews';
import { PreviewContext } from './PreviewContext';
import { SuiteRows } from './SuiteRows';

/** This kind appears in records only; templates don't offer it. */
const lectureTypes = [...constant.LECTURE_TYPE_OPTIONS, { label: '试题库', value: 2 }];

export function LibraryPreviewShowUI({ value }: { value: unknown }) {
  const { previewHandle } = useContext(PreviewContext);
  return (
    <View style={styles.box}>
      {listOf(value)
        .map(recordOf)
        .map((file, index) => (
          <View key={index} style={styles.file}>
            <Text style={styles.name}>{textOf(file.name)}</Text>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="打开"
              hitSlop={10}
              onPress={() => previewHandle(file as CloudDiskItem)}
            >
              <Icon name="xianshi" width={20} height={18} color={theme.brand_primary} />
            </TouchableOpacity>
          </View>
        ))}
    </View>
  );
}

export function LibraryShowView({ value }: SuiteProps) {
  const { grade, subject, version, student, dataName, year, lectureType, lecture } = recordOf(value);
  return (
    <>
      <SuiteRows
        rows={[
          ['年级', textOf(grade)],
          ['适用科目', textOf(subject)],
          ['教材版本', textOf(version)],
          ['适用学生', labelOf(constant.STU_TYPE_OPTIONS, student)],
          ['名称', textOf(dataName)],
          ['年份', textOf(year)],
          ['类型', labelOf(lectureTypes, lectureType)],
        ]}
      />
      <LibraryPreviewShowUI value={lecture} />
    </>
  );
}

const styles = StyleSheet.create({
  box: { marginVertical: 5, paddingHorizontal: 15, paddingVertical: 6, borderRadius: 12, backgroundColor: theme.fill_body },
  file: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 8 },
  name: { flex: 1, marginRight: 15, fontSize: 14, lineHeight: 20, color: '#4A4A4A' },
});
