import { render, screen } from '@testing-library/react';
import { type DaySignData, PlanType } from '../records';
import { DayPunchDetailView } from './DayPunchDetailView';

const show = (planShortName: string, more: object = {}) => {
  const plan = { planDto: { id: 'p', planShortName, planType: PlanType.rest }, serverTime: '2027-01-04 12:00:00', ...more };
  render(<DayPunchDetailView signDetailData={plan as unknown as DaySignData} selectedTime="2027-01-03" />);
};

test.each([
  ['双休', '当天休息'],
  ['周末', '当天休息'],
  ['请假', '当天请假'],
  ['出差', '当天出差'],
])('a day off that its school calls %s reads %s', (name, text) => {
  show(name);
  expect(screen.getByText(text)).toBeTruthy();
});

test('whoever comes on a day off has no times beside the punch', () => {
  show('休息', { punchInTime: '2027-01-03 09:05:00', toWorkAttrDto: {} });
  expect(screen.getByText('打卡时间09:05')).toBeTruthy();
});

test.each([
  ['当天休息', {}],
  ['当天无排班', { planDto: {} }],
])('records without fields are no punches and no shift: %s', (text, more) => {
  show('休息', { toWorkAttrDto: {}, afterWorkAttrDto: {}, ...more });
  expect(screen.getByText(text)).toBeTruthy();
});
