import { observer } from 'mobx-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { OrgEntry } from '../../../../services/contacts/AddressBookApi';
import { OrgRow } from '../../../../ui/people/OrgRow';
import { CheckMark } from '../../../../ui/rows/CheckMark';
import { theme } from '../../../../ui/theme';
import type { SelectColleaguesStore } from './SelectColleaguesStore';

interface PickOrgRowProps {
  org: OrgEntry;
  store: SelectColleaguesStore;
  onPress: () => void;
}

const ariaChecked = { all: true, half: 'mixed', '': false } as const;

/** An organisation that can be picked as a whole, or opened. */
export const PickOrgRow = observer(({ org, store, onPress }: PickOrgRowProps) => {
  const state = store.orgState(org);
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={`全选${org.name}`}
        aria-checked={ariaChecked[state]}
        style={styles.box}
        onPress={() => store.toggleOrg(org)}
      >
        <CheckMark state={state} />
      </TouchableOpacity>
      <View style={styles.org}>
        <OrgRow org={org} onPress={onPress} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: theme.fill_base },
  // Makes the mark easier to hit, because a tap beside it opens the organisation.
  box: { zIndex: 1, justifyContent: 'center', paddingLeft: theme.h_spacing_lg, paddingRight: 12, marginRight: -12 },
  org: { flex: 1 },
});
