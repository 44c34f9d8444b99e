import { useRef, useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';
import { emitAppEvent } from '../../services/notices/appEvents';
import { ChoiceAlert } from '../../ui/dialogs/ChoiceAlert';
import { PhotoCropper } from '../../ui/pictures/PhotoCropper';
import { SwipeRow } from '../../ui/touch/gestures';
import { OnEvent } from '../../ui/views/OnEvent';
import { PopoverMenu } from '../../ui/views/PopoverMenu';
import { PopView } from '../../ui/views/PopView';
import { Sample } from '../Samples';

const noop = () => {};

const forms = ['家长沟通记录', '试听课反馈表', '升学规划咨询记录（含家庭情况、学习习惯与目标院校）', '回访记录'];

const photo = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="900" height="600"><path fill="#17AAFF" d="M0 0h900v600H0z"/><circle cx="450" cy="300" r="200" fill="#FEA521"/></svg>',
  )}`,
  width: 900,
  height: 600,
};

function DarkPopover() {
  const anchor = useRef<View>(null);
  const items = ['稍后处理', '删除'].map((text) => ({ title: <Text style={styles.dark}>{text}</Text>, onPress: noop }));
  const open = () => anchor.current!.measureInWindow((x, y, width, height) => PopView.show({ x, y, width, height }, items));
  return (
    <View ref={anchor}>
      <Button title="深色菜单" onPress={open} />
    </View>
  );
}

function Hearing() {
  const [heard, setHeard] = useState(0);
  return (
    <>
      <OnEvent name="RefreshParent" run={() => setHeard(heard + 1)} />
      <Button title={`通知 ${heard}`} onPress={() => emitAppEvent('RefreshParent')} />
    </>
  );
}

export function Overlays() {
  const [chosen, setChosen] = useState('');
  const [isCropping, setCropping] = useState(false);
  const choose = () =>
    ChoiceAlert({
      title: '选择需要填写的表单名称：',
      data: forms.map((name, id) => ({ id, name, checked: name === chosen })),
      onPress: (form) => setChosen(form?.name ?? '未选择'),
    });
  return (
    <>
      <Sample title="ChoiceAlert、PopView、PopoverMenu、PhotoCropper、OnEvent">
        <View style={styles.row}>
          <Button title="选择表单" onPress={choose} />
          <DarkPopover />
          <Button title="裁剪照片" onPress={() => setCropping(true)} />
          <Hearing />
          <PopoverMenu
            label="菜单"
            entries={[
              { text: '发起群聊', icon: 'tianjia', onPress: noop },
              { text: '扫一扫', onPress: noop },
            ]}
          >
            <Text>菜单</Text>
          </PopoverMenu>
          <Text>{chosen}</Text>
        </View>
      </Sample>
      <Sample title="SwipeRow">
        <SwipeRow
          actions={[
            { text: '置顶', color: '#17AAFF', onPress: noop },
            { text: '移除', color: '#FF5A5F', onPress: noop },
          ]}
        >
          <Text style={styles.swiped}>向左滑动</Text>
        </SwipeRow>
      </Sample>
      {isCropping && <PhotoCropper photo={photo} onCancel={() => setCropping(false)} onChoose={() => setCropping(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, paddingHorizontal: 15 },
  dark: { fontSize: 15, color: '#fff' },
  swiped: { padding: 20, backgroundColor: '#fff' },
});
