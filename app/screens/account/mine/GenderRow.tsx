import { List, Picker } from '@ant-design/react-native';
import { useWheel } from '../../../ui/wheels/useWheel';

const GENDERS = [
  { label: '男', value: '1' },
  { label: '女', value: '0' },
];

interface GenderRowProps {
  value: string[];
  onChange: (value: (string | number)[]) => void;
}

export function GenderRow({ value, onChange }: GenderRowProps) {
  const { wheel, isMounted, open } = useWheel();
  const chosen = GENDERS.find((gender) => gender.value === value[0]);
  return (
    <>
      {isMounted && <Picker {...wheel} data={GENDERS} cols={1} value={value} onOk={onChange} />}
      <List.Item arrow="horizontal" onPress={open} extra={chosen?.label ?? '请选择'}>
        性别
      </List.Item>
    </>
  );
}
