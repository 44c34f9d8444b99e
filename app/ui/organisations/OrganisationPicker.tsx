import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, useWindowDimensions } from 'react-native';
import { DropChoiceMenu } from '../filter/DropChoiceMenu';
import { Icon } from '../icons';
import { theme } from '../theme';
import type { OrganisationStore } from './OrganisationStore';

interface OrganisationPickerProps {
  organisations: Pick<OrganisationStore, 'currentOrgName' | 'currentOrgIndex' | 'sortOrgs'>;
  onChoose: (index: number) => void;
}

/** The current organisation in a screen's header; a tap opens the menu with all of them. */
export const OrganisationPicker = observer(({ organisations, onChoose }: OrganisationPickerProps) => {
  const { width } = useWindowDimensions();
  const [tenantSelectModalVisible, setTenantSelectModalVisible] = useState(false);
  return (
    <>
      <TouchableOpacity accessibilityRole="button" style={styles.title} onPress={() => setTenantSelectModalVisible(true)}>
        <Text numberOfLines={1} style={[styles.name, { maxWidth: 0.3 * width }]}>
          {organisations.currentOrgName}
        </Text>
        <Icon name={tenantSelectModalVisible ? 'shangjiantou' : 'xialajiantou1'} size={15} />
      </TouchableOpacity>
      <DropChoiceMenu
        visible={tenantSelectModalVisible}
        data={organisations.sortOrgs}
        selectedIndex={organisations.currentOrgIndex}
        onChoose={onChoose}
        onClose={() => setTenantSelectModalVisible(false)}
      />
    </>
  );
});

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 8 },
  name: { fontSize: 18, fontWeight: 'bold', color: theme.color_text_base },
});
