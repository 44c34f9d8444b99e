import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { holdable } from '../../native/holdable';
import type { CloudDiskItem } from '../../services/cloud-disk/cloudDisk';
import { getFileTypeInfo } from '../../ui/files/getFileTypeInfo';
import { theme } from '../../ui/theme';
import { SvgView } from '../../ui/views/SvgView';

export const ROW_HEIGHT = 65;

/** Props of the search bar above these rows. File names may be longer than people's names. */
export const fileSearch = { placeholder: '搜索', inputLengthLimit: 100 };

const HOLD = 800;

interface FileRowProps {
  item: Pick<CloudDiskItem, 'name' | 'type' | 'category' | 'suffix'>;
  /** Under the name. */
  children: ReactNode;
  /** At the right end. */
  button?: ReactNode;
  /** Set only while rows are being ticked. */
  isChecked?: boolean;
  onPress?: () => void;
  onHold?: () => void;
}

/** A folder or file in the lists of the cloud disk. */
export const FileRow = observer(({ item, children, button, isChecked, onPress, onHold }: FileRowProps) => (
  <View style={styles.row}>
    <TouchableOpacity
      {...(onHold && holdable)}
      accessibilityRole="button"
      accessibilityLabel={item.name}
      aria-checked={isChecked}
      delayLongPress={HOLD}
      style={[styles.main, onHold && holdable.style]}
      onPress={onPress}
      onLongPress={onHold}
    >
      {isChecked !== undefined && <SvgView checked={isChecked} size={18} />}
      {getFileTypeInfo(item).image}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {item.name}
        </Text>
        {children}
      </View>
    </TouchableOpacity>
    {button}
  </View>
));

export const detailStyle = { marginTop: 3, fontSize: 12, lineHeight: 18, color: theme.color_text_caption };

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  main: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { fontSize: 15, lineHeight: 22, color: theme.color_text_base },
});
