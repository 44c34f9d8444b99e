import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { navigate } from '../../../../navigation/NavigationService';
import type { ScreenProps } from '../../../../navigation/routeTypes';
import { PickedBar } from '../../../../ui/people/PickedBar';
import { CheckMark, type CheckState } from '../../../../ui/rows/CheckMark';
import { confirmSelection } from './confirmSelection';
import type { SelectContactStore } from './SelectContactStore';

interface SelectConfirmBarProps {
  selection: SelectContactStore;
  /** The state of the box "全选". Left out where not everybody can be picked at once. */
  allSelectedChecked?: CheckState;
  onClickSelectedAll?: () => void;
}

/** Turns the selection into a chat, or into new members of one. */
export const SelectConfirmBar = observer(({ selection, allSelectedChecked = '', onClickSelectedAll }: SelectConfirmBarProps) => {
  const navigation = useNavigation<ScreenProps['navigation']>();
  return (
    <PickedBar
      count={selection.count}
      capacity={selection.capacity}
      disabled={!selection.canConfirm}
      onPressCount={() => navigate('SelectedPersonsScreen', { selection })}
      onConfirm={() => confirmSelection(selection, navigation)}
    >
      {onClickSelectedAll && (
        <TouchableOpacity accessibilityRole="button" style={styles.all} onPress={onClickSelectedAll}>
          <CheckMark state={allSelectedChecked} />
          <Text style={styles.allText}>全选</Text>
        </TouchableOpacity>
      )}
    </PickedBar>
  );
});

const styles = StyleSheet.create({
  all: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  allText: { fontSize: 14, color: '#9B9B9B' },
});
