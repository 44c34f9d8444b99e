import { at, dayOf } from './days';
import { outcomeOf } from './outcome';
import { shiftPlans } from './shifts';

const day = dayOf('2027-03-09');
const leave = (from: string, to: string) => ({ from: at(day, from), to: at(day, to) });

test.each([
  ['in the morning, in two parts', [leave('10:00', '12:00'), leave('08:00', '10:00')], '14:00', '18:00'],
  ['in the evening, in two parts', [leave('15:00', '17:00'), leave('17:00', '18:00')], '08:00', '15:00'],
  ['in the middle', [leave('10:00', '11:00')], '08:00', '18:00'],
])('nobody is late or leaves early because of a leave %s', (_, leaves, officeTime, closingTime) => {
  const [office] = shiftPlans;
  const { plan } = outcomeOf({}, office, day, day.start, { leaves, corrections: [] });
  expect(plan).toMatchObject({ officeTime, closingTime });
});
