import { maintenance } from './maintenance';
import { myStudents } from './myStudents';
import { scores } from './scores';
import { studentEditing } from './studentEditing';
import { studentHistory } from './studentHistory';
import { studentLibrary } from './studentLibrary';
import { studentOrders } from './studentOrders';
import { students as own } from './students';
import { studentStatistics } from './studentStatistics';

export const students = [
  maintenance,
  myStudents,
  scores,
  studentEditing,
  studentHistory,
  studentLibrary,
  studentOrders,
  own,
  studentStatistics,
];
