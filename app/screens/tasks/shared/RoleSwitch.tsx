import { Picker } from '@ant-design/react-native';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { Icon } from '../../../ui/icons';
import { useWheel } from '../../../ui/wheels/useWheel';
import type { Role } from '../../account/api';

interface RoleSwitchProps {
  roles: Role[];
  /** Id of the role that is shown. */
  value: string;
  onChange: (roleId: string) => void;
}

/** Shows one of the user's roles, and lets them turn to another one. */
export function RoleSwitch({ roles, value, onChange }: RoleSwitchProps) {
  const { wheel, isMounted, open } = useWheel();
  if (!roles.length) return null;
  const data = roles.map(({ id, name }) => ({ label: name, value: id }));
  return (
    <>
      {isMounted && <Picker {...wheel} data={data} cols={1} value={[value]} onOk={([chosen]) => onChange(String(chosen))} />}
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="切换角色" hitSlop={10} style={styles.button} onPress={open}>
        <Icon name="qiehuan" size={14} color="#fff" />
        <Text style={styles.text}>切换角色</Text>
      </TouchableOpacity>
    </>
  );
}

/** "3级", or a name such as "高级" alone; nothing for a role without levels. */
export const levelOf = ({ level, levelName }: Partial<Role>) => (levelName ? `${level ?? ''}${levelName}` : '');

const styles = StyleSheet.create({
  button: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '#00000033',
  },
  text: { fontSize: 13, color: '#fff' },
});
