import { type Member, membersOf, withChildren } from '../../school/membership';
import { rootOf } from '../../school/organisations';
import { duties, handOverRights, holdsNumber } from '../../school/personnel/departure';
import type { TestAction } from '../../testActions';
import type { World } from '../../world';

const TENANT = 't1';

const staffWho =
  (is: (world: World, member: Member) => boolean = () => true) =>
  (world: World) =>
    membersOf(world.school, TENANT, withChildren(world.school, rootOf(TENANT)))
      .filter((member) => is(world, member))
      .map(({ person, name }) => ({ label: name, value: person.userId }));

export const personnelActions: TestAction[] = [
  {
    name: 'take-back-number',
    title: 'Take back an outbound number',
    fields: [{ name: 'userId', label: 'From', options: staffWho(({ school }, { person }) => holdsNumber(school, TENANT, person.userId)) }],
    button: 'Take back',
    run({ school }, { userId }) {
      school.personnel.withoutNumber.add(userId);
    },
  },
  {
    name: 'hand-over-rights',
    title: "Hand over an administrator's rights",
    fields: [
      { name: 'from', label: 'From', options: staffWho(({ school }, { person }) => duties.admin(school, TENANT, person.userId)) },
      { name: 'to', label: 'To', options: staffWho() },
    ],
    button: 'Hand over',
    run({ school }, { from, to }) {
      if (from === to) throw new Error('These are the same person');
      handOverRights(school, TENANT, from, to);
    },
  },
];
