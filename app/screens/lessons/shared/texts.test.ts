import type { CourseDetail } from '../../../services/timetables/CourseRecord';
import { studentSummary } from '../../../services/timetables/groupNames';
import { slotText, weekdayOf } from '../../../services/timetables/weeks';
import { studentsText } from '../day/CourseCardView';
import { lessonTime } from '../detail/ClassDetailStore';
import { durationText } from './durationText';

const four = ['李明', '王芳', '张伟', '赵敏'];
const date = '2027-01-06';
const slots: CourseDetail['scheduleInfo']['scheduleTimeInfo'] = [
  { date, startTime: '09:00', endTime: '09:45' },
  { date, startTime: '10:00', endTime: '10:45' },
];

test.each([
  ['the card has room for all who are shown', studentsText(four), ' 李明 王芳 张伟(4人)'],
  ['the card cuts long names', studentsText(['欧阳若曦', '上官婉儿', '司马相如']), ' 欧阳若曦 上官婉儿...(3人)'],
  ['the card cuts no rare character in two', studentsText(['欧阳若曦', '上官𠮷𠮷𠮷']), ' 欧阳若曦 上官𠮷𠮷...(2人)'],
  ['nobody on the card', studentsText([]), '暂无'],
  ['detail and records', studentSummary(four), ' 李明 王芳 张伟...(4人)'],
  ['time in the detail', lessonTime(slots), '周三 09:00-10:45'],
  ['time in a record', slotText(weekdayOf(date), slots), '周三 09:00-09:45 10:00-10:45'],
  ['no slots', lessonTime([]), '暂无'],
  ['a duration', durationText('2027-01-06T09:00:00Z', '2027-01-06T10:02:05Z'), '1小时2分5秒'],
  ['to the minute', durationText('2027-01-06T09:00:10Z', '2027-01-06T10:30:40Z', true), '1小时30分0秒'],
  ['a whole day', durationText('2027-01-06T09:00:00Z', '2027-01-07T09:00:00Z'), '--'],
  ['no end', durationText('2027-01-06T09:00:00Z'), '--'],
])('%s', (_title, text, expected) => expect(text).toBe(expected));
