import { plainPhone } from '../../services/utils/plainText';
import { Input } from '../controls/Input';
import { NumberInput } from '../controls/NumberInput';
import { AnyPersonField, type Person, VkContact } from '../controls/VkContact';
import { DynamicForm } from '../DynamicForm';
import { Rules } from '../rules';
import { suite, type SuiteProps, useSuiteValue } from './suite';

export interface RecommendationValue {
  parentName: string;
  parentContact: string;
  studentName: string;
  referrer: Person[];
  submitter: Person[];
}

const LONGEST_NAME = 10;

const blank: RecommendationValue = { parentName: '', parentContact: '', studentName: '', referrer: [], submitter: [] };

/** Uyghur and Tibetan names can contain a dot. */
const chinese = /^[\u4e00-\u9fa5][\u4e00-\u9fa5·•]*$/;
const name = { required: true, placeholder: '请输入', maxLength: LONGEST_NAME, rules: [{ pattern: chinese, message: '请输入中文' }] };
const person = { required: true, placeholder: '请选择' };

function RecommendationView({ validDays = 3, ...props }: SuiteProps<RecommendationValue> & { validDays?: number }) {
  const { initialValue = blank } = props;
  const update = useSuiteValue(blank, props);
  return (
    <DynamicForm>
      <Input
        id="ParentName"
        label="家长姓名"
        {...name}
        initialValue={initialValue.parentName}
        onChange={(parentName) => update({ parentName })}
      />
      <NumberInput
        id="NumberInput"
        label="家长联系方式"
        required
        placeholder="请输入"
        initialValue={initialValue.parentContact}
        plain={plainPhone}
        rules={[{ pattern: Rules.phone, message: '请输入正确的电话号码' }]}
        onChange={(parentContact) => update({ parentContact })}
      />
      <Input
        id="StudentName"
        label="学员姓名"
        {...name}
        initialValue={initialValue.studentName}
        onChange={(studentName) => update({ studentName })}
      />
      <AnyPersonField
        id="RecommendationName"
        label="推荐人"
        {...person}
        userInfo={initialValue.referrer}
        onChange={(referrer) => update({ referrer })}
      />
      <VkContact
        id="SubmitterName"
        label="提交人"
        {...person}
        userInfo={initialValue.submitter}
        onChange={(submitter) => update({ submitter })}
      />
      <Input id="RecommendationValidDays" label="推荐单有效期" editable={false} initialValue={`${validDays}天`} />
    </DynamicForm>
  );
}

/** A family that somebody has recommended. */
export const Recommendation = suite(RecommendationView);
