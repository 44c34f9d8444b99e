import { Input, VkSelect } from '../../../forms';
import type { GradeOption } from '../../../services/students/gradesAndRights';
import type { VisitRecord } from '../../../services/visits/VisitRecord';
import type { RecordStore } from '../../../ui/loading/RecordStore';
import { genderRow } from '../forms/rows';

/** The child as the front desk writes it down: it need not be a student. */
export const childRows = (
  { data: grades = [], load }: RecordStore<GradeOption[]>,
  { stuName, stuGender, stuSchool, stuGrade }: Partial<VisitRecord> = {},
) => (
  <>
    <Input id="stuName" label="学员" placeholder="请输入" maxLength={10} initialValue={stuName} />
    {genderRow(stuGender)}
    <Input id="stuSchool" label="学校" placeholder="请输入" maxLength={20} initialValue={stuSchool} />
    <VkSelect
      id="stuGrade"
      label="年级"
      placeholder="请选择"
      options={grades}
      onNoOptions={load}
      initialValue={grades.find(({ label }) => label === stuGrade)?.value}
    />
  </>
);
