import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import type { MaintainRecord } from '../../../services/students/MaintainRecord';
import { DetailsView } from '../../../ui/details/DetailsView';
import { isStrNull, isTimeNull } from '../../../ui/details/formatters';
import { theme } from '../../../ui/theme';
import { Loaded } from '../../../ui/views/Loaded';
import { MaintainRecordDetailStore } from './MaintainRecordDetailStore';

/** Converts seconds to minutes, because calls have odd lengths. */
const minutes = (seconds = 0) => `${Number((seconds / 60).toFixed(2))}分钟`;

/** Opens the attached form, or attaches one. It is grey for people who may not do that. */
const FormButton = observer(({ store }: { store: MaintainRecordDetailStore }) => {
  const isAttached = !!store.data?.formInstId;
  const color = isAttached || store.mayAddForm ? theme.brand_primary : '#CCCCCC';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!isAttached && !store.mayAddForm}
      hitSlop={10}
      style={[styles.button, { borderColor: color }]}
      onPress={isAttached ? store.readForm : store.addForm}
    >
      <Text style={[styles.text, { color }]}>{isAttached ? '查看' : '添加'}</Text>
    </TouchableOpacity>
  );
});

@observer
export class StuMaintainMeetRecordDetailScreen extends BaseScreen<{ data: MaintainRecord; title: string }> {
  store = new MaintainRecordDetailStore(this.params.data);

  render() {
    const { store } = this;
    return (
      <>
        <Header title={this.params.title} />
        <Loaded data={store.data} load={store.load} loadsOnFocus>
          {({ time, username, name, familyName, partakeUsers, duration }) => (
            <DetailsView
              detailsData={[
                { children: '操作时间', extra: isTimeNull(time) },
                { children: '操作人', extra: isStrNull(username), noBotBor: true, lowGray: true },
                { children: '维护类型', extra: isStrNull(name) },
                { children: '维护对象', extra: isStrNull(familyName) },
                { children: '参与员工', extra: isStrNull(partakeUsers?.join('、')) },
                { children: '维护时长', extra: minutes(duration) },
                { children: '记录', extra: <FormButton store={store} />, noBotBor: true },
              ]}
            />
          )}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  button: { width: 55, height: 22, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 11 },
  text: { fontSize: 12 },
});
