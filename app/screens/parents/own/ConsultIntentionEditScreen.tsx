import { observer } from 'mobx-react';
import { FormPage, Textarea, VkMultiSelect, VkSelect } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { CoachingPurposes, Grades } from '../../../services/parents/leadConstants';
import type { ConsultationIntention } from '../../../services/parents/ParentRecord';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { IntentionStore } from './IntentionStore';

const chosen = (texts: string[] = []) => texts.map((text) => ({ label: text, value: text }));

@observer
export class ConsultIntentionEditScreen extends BaseScreen<{ id: string; initialSelection?: ConsultationIntention }> {
  store = new IntentionStore(this.params.id, this.params.initialSelection);
  private subjects = chosen(this.params.initialSelection?.intentionSubjects);
  private purposes = chosen(this.params.initialSelection?.coachingPurposes);

  componentDidMount() {
    void this.store.subjectsData.load();
  }

  render() {
    const { data, load } = this.store.subjectsData;
    // A subject that the school has dropped can still be taken out.
    const dropped = this.subjects.filter(({ value }) => !data?.some((subject) => subject.value === value));
    const { stuSchool, intentionGrade } = this.params.initialSelection ?? {};
    return (
      <FormPage store={this.store} submitText="保存">
        <GreySpacer />
        <Textarea id="stuSchool" label="学生学校" placeholder="请输入" count={15} initialValue={stuSchool} />
        <VkSelect id="intentionGrade" label="意向年级" placeholder="请选择" options={Grades} initialValue={intentionGrade} />
        <VkMultiSelect
          id="intentionSubjects"
          label="意向科目"
          placeholder="请选择"
          options={data && [...data, ...dropped]}
          onNoOptions={load}
          initialValue={this.subjects}
        />
        <VkMultiSelect
          id="coachingPurposes"
          label="辅导目的"
          placeholder="请选择"
          options={CoachingPurposes}
          initialValue={this.purposes}
          last
        />
      </FormPage>
    );
  }
}
