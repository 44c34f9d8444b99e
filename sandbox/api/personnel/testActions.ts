import { membersOf, withChildren } from '../../school/membership';
import { rootOf } from '../../school/organisations';
import { holdsNumber } from '../../school/personnel/departure';
import type { TestAction } from '../../testActions';

const TENANT = 't1';

export const personnelActions: TestAction[] = [
  {
    name: 'take-back-number',
    title: 'Take back an outbound number',
    fields: [
      {
        name: 'userId',
        label: 'From',
        options: ({ school }) =>
          membersOf(school, TENANT, withChildren(school, rootOf(TENANT)))
            .filter(({ person }) => holdsNumber(school, TENANT, person.userId))
            .map(({ person, name }) => ({ label: name, value: person.userId })),
      },
    ],
    button: 'Take back',
    run({ school }, { userId }) {
      school.personnel.withoutNumber.add(userId);
    },
  },
];
