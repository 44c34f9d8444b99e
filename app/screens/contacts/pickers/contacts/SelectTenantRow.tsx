import { useState } from 'react';
import { StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { Icon } from '../../../../ui/icons';
import { theme } from '../../../../ui/theme';
import { PlaceRow } from './PlaceRow';

interface SelectTenantRowProps {
  tenantLogo: string;
  tenantName: string;
  onPress: () => void;
}

/** An institution of the user, with the way into its tree. */
export function SelectTenantRow({ tenantLogo, tenantName, onPress }: SelectTenantRowProps) {
  const [expanded, setExpanded] = useState(true);
  return (
    <>
      <PlaceRow
        picture={tenantLogo ? { uri: tenantLogo } : require('../../../../images/arch.png')}
        title={tenantName}
        expanded={expanded}
        onPress={() => setExpanded(!expanded)}
      />
      {expanded && (
        <TouchableHighlight accessibilityRole="button" underlayColor={theme.fill_tap} onPress={onPress}>
          <View style={styles.tree}>
            <View style={styles.icon}>
              <Icon name="zuzhijiagou" size={25} />
            </View>
            <Text style={styles.text}>组织架构</Text>
          </View>
        </TouchableHighlight>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tree: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_lg,
    paddingLeft: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  icon: { width: 40, alignItems: 'center' },
  text: { fontSize: theme.font_size_caption, color: theme.color_text_paragraph },
});
