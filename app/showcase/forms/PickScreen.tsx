import { Button } from '@ant-design/react-native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { CheckItem } from '../../ui/rows/CheckItem';

interface Choice {
  userId?: string;
  id?: string;
  name: string;
}

interface PickScreenProps {
  navigation: { goBack(): void };
  route: {
    params: {
      selectedContacts?: Choice[];
      selectedDepartments?: Choice[];
      limitNum?: number;
      multiple?: boolean;
      callBack: (chosen?: Choice[]) => void;
    };
  };
}

/** 梁伟 has not begun to work yet. */
const staff: Choice[] = [
  { userId: 'u0001', name: '王静' },
  { userId: 'u0002', name: '李明' },
  { userId: 'u0003', name: '张晓慧' },
  { userId: 'u0022', name: '梁伟' },
];
const departments = ['教学部', '咨询部', '前台'].map((name, index): Choice => ({ id: `d${index}`, name }));

const keyOf = ({ userId, id }: Choice) => userId ?? id;

/** Stands for the pickers that form rows open. */
export function PickScreen({ navigation, route }: PickScreenProps) {
  const { selectedContacts, selectedDepartments, limitNum, multiple = limitNum !== 1, callBack } = route.params;
  const [chosen, setChosen] = useState(selectedContacts ?? selectedDepartments ?? []);
  const isChosen = (choice: Choice) => chosen.some((other) => keyOf(other) === keyOf(choice));
  const toggle = (choice: Choice) => {
    if (isChosen(choice)) setChosen(chosen.filter((other) => keyOf(other) !== keyOf(choice)));
    else setChosen(multiple ? [...chosen, choice] : [choice]);
  };
  const confirm = () => {
    callBack(chosen.length ? chosen : undefined);
    navigation.goBack();
  };
  return (
    <ScrollView>
      {(selectedDepartments ? departments : staff).map((choice) => (
        <CheckItem key={choice.name} data={choice} isChecked={isChosen(choice)} multiple={multiple} onPress={() => toggle(choice)} />
      ))}
      <Button type="primary" onPress={confirm}>
        选好了
      </Button>
    </ScrollView>
  );
}
