import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import DynamicForm, { Textarea, VkMultiSelect, VkSelect } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { CoachingPurposes, Grades } from '../../../services/parents/leadConstants';
import type { ConsultationIntention } from '../../../services/parents/ParentRecord';
import { theme } from '../../../ui/theme';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { LGButton } from '../../../ui/views/LGButton';
import { IntentionStore } from './IntentionStore';

const BRAND = [theme.brand_primary, theme.brand_primary] as const;

const chosen = (texts?: string[] | null) => (texts ?? []).map((text) => ({ label: text, value: text }));

@observer
export class ConsultIntentionEditScreen extends BaseScreen<{ id: string; initialSelection?: ConsultationIntention }> {
  store = new IntentionStore(this.params.id!, this.params.initialSelection);
  private subjects = chosen(this.params.initialSelection?.intentionSubjects);
  private purposes = chosen(this.params.initialSelection?.coachingPurposes);

  componentDidMount() {
    void this.store.load();
  }

  render() {
    const { onFormRef, load, subjectsData, save } = this.store;
    const { stuSchool, intentionGrade } = this.params.initialSelection ?? {};
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <GreySpacer />
        <DynamicForm ref={onFormRef} asksToLeave>
          <Textarea id="stuSchool" label="学生学校" placeholder="请输入" count={15} initialValue={stuSchool} />
          <VkSelect id="intentionGrade" label="意向年级" placeholder="请选择" options={Grades} initialValue={intentionGrade} />
          <VkMultiSelect
            id="intentionSubjects"
            label="意向科目"
            placeholder="请选择"
            options={subjectsData}
            onNoOptions={load}
            initialValue={this.subjects}
          />
          <VkMultiSelect
            id="coachingPurposes"
            label="辅导目的"
            placeholder="请选择"
            options={CoachingPurposes}
            initialValue={this.purposes}
          />
        </DynamicForm>
        <LGButton colors={BRAND} style={styles.save} onPress={save}>
          保存
        </LGButton>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ save: { alignSelf: 'center', width: windowWidth - 25, marginVertical: 30 } });
