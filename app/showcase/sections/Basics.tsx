import { useRef, useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';
import { ModalAlert, ModalType } from '../../ui/dialogs/ModalAlert';
import { AvatarView } from '../../ui/views/AvatarView';
import { Badge } from '../../ui/views/Badge';
import { LGButton } from '../../ui/views/LGButton';
import { BLUE_GRADIENT } from '../../ui/views/LGButton';
import { SearchBarView } from '../../ui/views/SearchBarView';
import { Sample } from '../Samples';

const portrait = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 2"><path fill="teal" d="M0 0h2v2H0z"/><circle cx="1" cy="1" r=".6" fill="gold"/></svg>',
)}`;

function Search() {
  const bar = useRef<SearchBarView>(null);
  const [heard, setHeard] = useState('');
  return (
    <Sample title="SearchBarView">
      <SearchBarView
        ref={bar}
        placeholder="请输入姓名"
        onChange={(text) => setHeard(`输入：${text}`)}
        onSubmit={(text) => setHeard(`搜索：${text}`)}
        onCancel={() => setHeard('已取消')}
      />
      <Text style={styles.block}>{heard}</Text>
      <SearchBarView placeholder="一直显示取消" showCancelButton cancelText="关闭" style={{ backgroundColor: '#FFF3DC' }} />
    </Sample>
  );
}

export function Basics() {
  const [answer, setAnswer] = useState('');
  return (
    <>
      <Search />
      <Sample title="AvatarView">
        <View style={styles.row}>
          <AvatarView name="欧阳晨曦" />
          <AvatarView name="李" size={40} color="#FE942B" />
          <AvatarView name="王静" size={40} showCrown />
          <AvatarView name="王静" uri={portrait} showCrown />
          <AvatarView name="王静" uri="/missing.png" />
          <AvatarView name="班组" size={30} inThumb />
        </View>
      </Sample>
      <Sample title="Badge">
        <View style={styles.row}>
          <Badge />
          <Badge value={0} status="success" />
          <Badge value={3} status="error" />
          <Badge value={150} status="error" />
          <Badge value="新" status="warning" />
        </View>
      </Sample>
      <Sample title="LGButton">
        <View style={styles.buttons}>
          <LGButton>提交</LGButton>
          <LGButton colors={BLUE_GRADIENT} type="vertical">
            确认
          </LGButton>
          <LGButton colors={['#677AF6', '#7799FF']} disabled>
            登录
          </LGButton>
        </View>
      </Sample>
      <Sample title="ModalAlert">
        <View style={styles.row}>
          <Button
            title="两个按钮"
            onPress={() =>
              ModalAlert({
                title: '确定退费吗？',
                content: '退费课时：12课时\n退费金额：¥1280.00',
                onPress: () => setAnswer((was) => `${was}确定`),
                cancelOnPress: () => setAnswer((was) => `${was}取消`),
              })
            }
          />
          <Button title="一个按钮" onPress={() => ModalAlert({ type: ModalType.onlyOne, content: '排课已变更', confirmStr: '知道了' })} />
          <Text>{answer}</Text>
        </View>
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, paddingHorizontal: 15 },
  buttons: { gap: 10, paddingHorizontal: 15 },
  block: { paddingHorizontal: 15, paddingVertical: 4 },
});
