export const grades = [
  '一年级',
  '二年级',
  '三年级',
  '四年级',
  '五年级',
  '六年级',
  '七年级',
  '八年级',
  '九年级',
  '高一',
  '高二',
  '高三',
].map((value, index) => ({ id: `grade${index + 1}`, value, sort: index + 1 }));

const PRIMARY_SCHOOLS = ['实验小学', '育才小学'];
const MIDDLE_SCHOOLS = ['第八中学', '外国语学校'];

/** Where a child learns. Each parent has two places, one for each child. */
export function schoolingOf(place: number) {
  const grade = grades[place % grades.length];
  const schools = grade.sort > 6 ? MIDDLE_SCHOOLS : PRIMARY_SCHOOLS;
  return { grade, school: schools[Math.floor(place / 2) % schools.length] };
}
