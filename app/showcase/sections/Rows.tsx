import { useState } from 'react';
import { View } from 'react-native';
import { DetailsView } from '../../ui/details/DetailsView';
import { isAmountNull, isStrNull, isTimeNull } from '../../ui/details/formatters';
import { RadioGroupField } from '../../ui/rows/RadioGroupField';
import { RouteSelectField } from '../../ui/rows/RouteSelectField';
import { SingleChoiceList } from '../../ui/rows/SingleChoiceList';
import { StepperItemView } from '../../ui/rows/StepperItemView';
import { Sample } from '../Samples';

const genders = [
  { label: '男', value: 1 },
  { label: '女', value: 0 },
];

const campuses = ['总校区', '东校区', '西校区'].map((name, id) => ({ id, name, checked: id === 0 }));

const pictures = [1, 2, 3, 4, 5].map((number) => `/picture-${number}.png`);

const details = [
  { children: '家长姓名', extra: '王静' },
  { children: '到访时间', extra: isTimeNull(1_770_000_000_000) },
  { children: '实付金额', extra: isAmountNull(1234500), lowGray: true },
  { topLab: '补充信息', children: '特别长的标签会自动换行显示', extra: '很长的内容靠右对齐，放不下时换到下一行，不会盖住左边的标签' },
  { children: '备注', type: 1, extra: isStrNull() },
  { children: '课时,数量', type: 3, extra: [{ leftStr: '一对一', rightStr: 12 }, { leftStr: '小班课' }] },
  { children: '照片', type: 2, extra: pictures },
  { children: '附件', type: 4, noBotBor: true },
];

const form = { getFieldError: () => ['请选择负责人'] };

export function Rows() {
  const [gender, setGender] = useState(1);
  const [count, setCount] = useState<number | string>(1);
  return (
    <>
      <Sample title="RadioGroupField、RouteSelectField">
        <RadioGroupField title="性别" required data={genders} value={gender} onChange={setGender} />
        <RouteSelectField label="负责人" placeholder="请选择" required page="AboutAppScreen" id="owner" form={form} showError />
        <RouteSelectField
          label="参与人"
          page="AboutAppScreen"
          initialValue={[1, 2, 3]}
          initialShowStr="王静、李明、张晓慧"
          limitShowLength={2}
          last
        />
      </Sample>
      <Sample title="StepperItemView">
        <StepperItemView label="数量" required min={1} max={20} value={count} onChange={setCount} />
        <StepperItemView label="不可修改" disabled value={3} last />
      </Sample>
      <Sample title="SingleChoiceList">
        <SingleChoiceList data={campuses} callBack={() => {}} />
      </Sample>
      <Sample title="DetailsView">
        <View style={{ height: 760 }}>
          <DetailsView detailsData={details} isGoRouter buttonText={['取消到访', '确认到访']} buttonType={[2, 1]} />
        </View>
        <View style={{ height: 130 }}>
          <DetailsView detailsData={details.slice(0, 1)} isGoRouter={0} buttonText="编辑" routers="AboutAppScreen" />
        </View>
      </Sample>
    </>
  );
}
