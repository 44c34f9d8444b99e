import dayjs from 'dayjs';
import { VisitListType } from '../../../app/services/visits/VisitRecord';
import type { TestAction } from '../../testActions';
import { remindOfVisit } from '../../workNotices/visits';
import type { World } from '../../world';
import { nameOf } from '../names';

const MOST = 50;

const nextAppointments = (world: World) =>
  world.school.visits
    .filter(({ status, promiseDateTime = '' }) => status === VisitListType.reservation && promiseDateTime > new Date().toISOString())
    .sort((one, other) => one.promiseDateTime!.localeCompare(other.promiseDateTime!))
    .slice(0, MOST)
    .map(({ id, familyId, inviter, promiseDateTime }) => {
      const family = world.school.families.find((one) => one.id === familyId)!;
      return { value: id, label: [dayjs(promiseDateTime).format('MM/DD HH:mm'), family.name, nameOf({ world }, inviter)].join(' · ') };
    });

export const visitsActions: TestAction[] = [
  {
    name: 'visit-remind',
    title: 'An appointment with a parent is near',
    fields: [{ name: 'visit', label: 'Appointment', options: nextAppointments }],
    button: 'Tell the inviter',
    run(world, values) {
      const visit = world.school.visits.find(({ id }) => id === values.visit);
      if (!visit) throw new Error('There is no such appointment');
      remindOfVisit(world, visit);
    },
  },
];
