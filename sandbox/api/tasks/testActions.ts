import type { TestAction } from '../../testActions';
import type { World } from '../../world';
import { nameOf } from '../names';
import { workOn } from './progress';

const workEvents = ({ school }: World) =>
  school.growth.tasks.flatMap((task) => task.stages.flat().flatMap((event) => (event.work ? { task, event, work: event.work } : [])));

/** Everybody who has earned something that was not paid out. */
const waiting = (world: World) =>
  [...new Set(world.school.growth.rewards.filter(({ sentAt }) => !sentAt).map(({ userId }) => userId))].map((userId) => ({
    label: nameOf({ world }, userId),
    value: userId,
  }));

export const tasksActions: TestAction[] = [
  {
    name: 'pay-rewards',
    title: 'Pay out rewards of tasks',
    fields: [{ name: 'to', label: 'To', options: waiting }],
    button: 'Pay out',
    run(world, { to }) {
      const due = world.school.growth.rewards.filter(({ userId, sentAt }) => userId === to && !sentAt);
      for (const reward of due) reward.sentAt = new Date().toISOString();
      return `${due.length} rewards paid out`;
    },
  },
  {
    name: 'raise-work-target',
    title: 'Get on with a work target',
    fields: [
      {
        name: 'event',
        label: 'Target',
        options: (world) =>
          workEvents(world)
            .filter(({ task }) => !task.completedAt)
            .map(({ task, event }) => ({ label: `${nameOf({ world }, task.userId)}：${task.name}，${event.name}`, value: event.id })),
      },
      { name: 'count', label: 'More (money in fen)', value: '1' },
    ],
    button: 'Add',
    run(world, { event: id, count }) {
      const found = workEvents(world).find(({ event }) => event.id === id);
      if (!found) throw new Error('There is no such work target');
      found.work.completed += Number(count);
      workOn(world, found.task);
      return `${found.work.completed} of ${found.work.target}`;
    },
  },
];
