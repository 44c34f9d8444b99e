import { useState } from 'react';
import { View } from 'react-native';
import { OrgCrumbsBar } from '../../ui/people/OrgCrumbsBar';
import { OrgRow } from '../../ui/people/OrgRow';
import { PersonRow } from '../../ui/people/PersonRow';
import { PickedBar } from '../../ui/people/PickedBar';
import { CheckItem } from '../../ui/rows/CheckItem';
import { CheckMark } from '../../ui/rows/CheckMark';
import { ConfirmBtnView } from '../../ui/views/ConfirmBtnView';
import { Sample } from '../Samples';

const noop = () => {};

const person = { name: '欧阳晨曦', phone: '13800138000' };

export function People() {
  const [checked, setChecked] = useState(true);
  const toggle = () => setChecked(!checked);
  return (
    <>
      <Sample title="PersonRow">
        <PersonRow name="王静" roles={['主管理员', '子管理员']} brief="校长,语文老师" hasNext onPress={noop} />
        <PersonRow name="李明" checked={checked} onPress={toggle} />
        <PersonRow name="李明" checked={checked} exclusive onPress={toggle} />
      </Sample>
      <Sample title="CheckItem">
        <CheckItem data={person} multiple isChecked={checked} onPress={toggle} />
        <CheckItem data={person} isChecked={checked} isLast onPress={toggle} />
      </Sample>
      <Sample title="OrgCrumbsBar、OrgRow">
        <OrgCrumbsBar crumbs={['组织架构', '朝阳校区', '教学部']} separator="> " onGoBack={noop} />
        <OrgRow org={{ id: '1', name: '数学组', count: 12 }} onPress={noop} />
        <OrgRow org={{ id: '2', name: '名字特别长的一个教学部门放不下的时候在这里截断', count: 1200 }} onPress={noop} />
      </Sample>
      <Sample title="CheckMark、ConfirmBtnView">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 15, paddingHorizontal: 15 }}>
          <CheckMark state="" />
          <CheckMark state="half" />
          <CheckMark state="all" />
          <ConfirmBtnView style={{ width: 120 }} onPress={noop} />
          <ConfirmBtnView checkPerson={2} style={{ width: 120 }} onPress={noop} />
        </View>
      </Sample>
      <Sample title="PickedBar">
        <PickedBar count={2} capacity={500} onPressCount={noop} onConfirm={noop} />
        <PickedBar count={1} capacity={500} disabled onPressCount={noop} onConfirm={noop} />
      </Sample>
    </>
  );
}
