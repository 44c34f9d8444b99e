import { Picker } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, useWindowDimensions } from 'react-native';
import { Icon } from '../../../ui/icons';
import { useWheel } from '../../../ui/wheels/useWheel';
import type { DepartmentStore } from './DepartmentStore';

/** The title: whose attendance is shown. Names can repeat, so a department is chosen by its place in the list. */
export const DepartmentPicker = observer(function DepartmentPicker({ store }: { store: DepartmentStore }) {
  const { departments = [], current, choose } = store;
  const { wheel, isMounted, open } = useWheel();
  const [isUp, setUp] = useState(false);
  const { width } = useWindowDimensions();
  const name = (
    <Text numberOfLines={1} style={[styles.name, { maxWidth: 0.5 * width }]}>
      {current?.name}
    </Text>
  );
  if (departments.length < 2) return name;
  const onVisibleChange = (isOpen: boolean) => {
    setUp(isOpen);
    wheel.onVisibleChange(isOpen);
  };
  return (
    <>
      {isMounted && (
        <Picker
          {...wheel}
          onVisibleChange={onVisibleChange}
          cols={1}
          data={departments.map((department, value) => ({ label: department.name, value }))}
          value={[departments.indexOf(current!)]}
          onOk={([place]) => choose(departments[Number(place)])}
        />
      )}
      <TouchableOpacity accessibilityRole="button" style={styles.title} onPress={open}>
        {name}
        <Icon name={isUp ? 'shangjiantou' : 'xialajiantou1'} size={14} />
      </TouchableOpacity>
    </>
  );
});

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 8 },
  name: { fontSize: 18, fontWeight: 'bold', color: '#262626' },
});
