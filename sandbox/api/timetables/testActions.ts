import { residueOf } from '../../school/orders/hours';
import { toLessonCard } from '../../school/timetables/cards';
import { followGroups, joinGroup } from '../../school/timetables/groups';
import type { TestAction } from '../../testActions';
import { tellOfGroup } from '../../workNotices/timetables';
import type { World } from '../../world';

const MOST = 200;

/** Hours that could be planned if their student were in a class group, those that were bought last first. */
function waitingCards({ school }: World) {
  const placed = new Set(school.timetable.groups.flatMap(({ members }) => members.map(({ cardId }) => cardId)));
  return school.periodCards
    .filter((card) => !placed.has(card.id) && toLessonCard(card).left > 0)
    .map((card) => ({ card, student: school.students.find(({ id }) => id === card.studentId)! }))
    .sort((one, other) => other.card.stock.at(-1)!.createdAt.localeCompare(one.card.stock.at(-1)!.createdAt))
    .slice(0, MOST);
}

const teachers = ({ school }: World) => school.positions.filter(({ orgId, title }) => orgId.startsWith('t1-') && title?.endsWith('老师'));

/** What the office does on a computer. */
export const timetablesActions: TestAction[] = [
  {
    name: 'class-group',
    title: 'The office puts a student into a class group',
    fields: [
      {
        name: 'card',
        label: 'Hours',
        options: (world) =>
          waitingCards(world).map(({ card, student }) => ({
            value: card.id,
            label: `${student.name} · ${card.plan.name}: ${residueOf(card)}`,
          })),
      },
      {
        name: 'teacher',
        label: 'Teacher',
        options: (world) =>
          [...new Map(teachers(world).map(({ userId, title }) => [userId, title]))].map(([userId, title]) => ({
            value: userId,
            label: `${world.school.people.find((person) => person.userId === userId)!.name} · ${title}`,
          })),
      },
    ],
    button: 'Put in',
    run(world, { card: id, teacher }) {
      const found = waitingCards(world).find(({ card }) => card.id === id);
      if (!found || !teachers(world).some(({ userId }) => userId === teacher)) throw new Error('Whose hours, and which teacher?');
      const { groups } = world.school.timetable;
      const group = joinGroup(groups, found.student, found.card, teacher);
      followGroups([found.student], groups);
      tellOfGroup(world, group);
      return group.name;
    },
  },
];
