import type { FormObject } from '../../../forms/FormObject';
import { FieldRow, PickRow } from '../../../forms/rows';
import { ShownRow } from '../../../forms/suites/ShownRow';
import { navigate } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import type { StudentRecord } from '../../../services/students/StudentRecord';

/** A student of the parent, or what an appointment tells of one: that has no id. */
export type VisitStudent = Partial<Pick<StudentRecord, 'id' | 'name' | 'gender' | 'school' | 'grade'>>;

interface StuSelectFieldProps {
  id: string;
  /** A picker that is left without a choice changes nothing. */
  keepsStudent?: boolean;
  value?: VisitStudent;
  onChange?: (student?: VisitStudent) => void;
  form?: FormObject;
  /** Read by the form around it. */
  initialValue?: VisitStudent;
}

const genderOf = (gender?: number) => (gender === undefined ? '' : gender === 0 ? '女' : '男');

/** A form row for a student of the parent chosen in the same form. */
export function StuSelectField({ keepsStudent, value = {}, onChange, form }: StuSelectFieldProps) {
  const open = () => {
    const parentId: string | undefined = form!.getFieldValue('parentInfo')?.id;
    if (!parentId) return notice.text('请先选择家长');
    const callBack = (student?: VisitStudent) => {
      if (student || !keepsStudent) onChange?.(student);
    };
    navigate('MyVisitStuSelectScreen', { parentId, callBack });
  };
  return (
    <>
      <FieldRow>
        <PickRow label="学员" text={value.name} placeholder="请选择" onPress={open} />
      </FieldRow>
      <ShownRow label="性别" text={genderOf(value.gender)} />
      <ShownRow label="学校" text={value.school} />
      <ShownRow label="年级" text={value.grade} />
    </>
  );
}

StuSelectField.custom = true;
