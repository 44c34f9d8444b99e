import type { Sandbox } from '../../sandbox';
import { messenger } from '../../sandbox/messaging/messenger';
import { addLargeInstitution } from '../../sandbox/school/largeInstitution';
import { userIdOf } from '../../sandbox/school/people';

const CONVERSATIONS = 500;
const MEMBERS = 500;
const MINUTE = 60_000;

const [ME, OTHER] = [1, 2].map(userIdOf);

/** Fills the messenger of the school's first person. Every tenth conversation is a group of the largest size. */
export function enlarge({ world }: Sandbox) {
  const { chat, group, say, conversationsOf } = messenger(world);
  addLargeInstitution(world.school, CONVERSATIONS + MEMBERS);
  const people = world.school.people.map(({ userId }) => userId);
  for (let number = conversationsOf(ME).length; number < CONVERSATIONS; number++) {
    const at = Date.now() - number * MINUTE;
    const conversation =
      number % 10
        ? chat(ME, people[number + 20], { at })
        : group({ id: `group-${number}`, name: `第${number}群`, members: [ME, ...people.slice(number + 20, number + 19 + MEMBERS)], at });
    say(conversation, conversation.creator, '收到', { timestamp: at });
  }
  for (const name of ['长群', '短群']) say(group({ id: name, name, members: [ME, OTHER], at: Date.now() }), OTHER, `${name}的最后一条`);
}
