import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import { studentRows } from '../../../crm/students/studentRows';
import DynamicForm, { Textarea } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { BLUE_GRADIENT, LGButton } from '../../../ui/views/LGButton';
import { type ShownBasics, StuEditInfoStore } from './StuEditInfoStore';

@observer
export class StuEditInfoScreen extends BaseScreen<ShownBasics> {
  store = new StuEditInfoStore(this.params);

  render() {
    const { onFormRef, grades, hasChanges, submit } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <AskToLeave when={hasChanges} />
        <DynamicForm ref={onFormRef}>
          {studentRows({ grades, schoolLength: 15, student: this.params })}
          <Textarea id="address" label="家庭住址" placeholder="请输入家庭住址" count={30} initialValue={this.params.address} last />
        </DynamicForm>
        <GreySpacer />
        <LGButton colors={BLUE_GRADIENT} style={styles.submit} onPress={submit}>
          提交
        </LGButton>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ submit: { alignSelf: 'center', width: 308, marginVertical: 40 } });
