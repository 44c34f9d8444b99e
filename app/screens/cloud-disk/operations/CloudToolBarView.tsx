import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { PopoverMenu } from '../../../ui/views/PopoverMenu';
import { CloudDiskTool, toolLooks } from './CloudDiskTool';
import type { createToolMap } from './createToolMap';

interface CloudToolBarViewProps {
  items: CloudDiskTool[];
  toolMap: ReturnType<typeof createToolMap>;
}

/** The toolbar of the edit mode, at the screen's lower edge. */
export const CloudToolBarView = ({ items, toolMap }: CloudToolBarViewProps) => (
  <View style={styles.bar}>
    {items.map((tool) => {
      const [label, icon] = toolLooks[tool]!;
      const look = (
        <View style={styles.tool}>
          <Icon name={icon} size={22} />
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        </View>
      );
      if (tool !== CloudDiskTool.More)
        return (
          <TouchableOpacity key={tool} accessibilityRole="button" onPress={toolMap[tool]}>
            {look}
          </TouchableOpacity>
        );
      const entries = [
        { text: '移动至', onPress: toolMap[CloudDiskTool.Move]! },
        { text: '收藏', onPress: toolMap[CloudDiskTool.Collection]! },
        { text: '共享', onPress: toolMap[CloudDiskTool.Share]! },
      ];
      return (
        <PopoverMenu key={tool} isAbove label={label} entries={entries}>
          {look}
        </PopoverMenu>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    height: 50 + FooterHeight,
    paddingBottom: FooterHeight,
    backgroundColor: '#F5F6F8',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_thin,
  },
  tool: { width: 52, alignItems: 'center', gap: 2 },
  label: { alignSelf: 'stretch', textAlign: 'center', fontSize: 12, lineHeight: 17, color: theme.color_text_paragraph },
});
