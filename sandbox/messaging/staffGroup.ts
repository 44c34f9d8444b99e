import type { World } from '../world';
import { conversations } from './conversations';
import { service } from './service';

/** The group of everybody who works at an institution, if it has one. */
function staffGroup(world: World, tenantId: string) {
  const { name } = world.school.institutions.find(({ id }) => id === tenantId)!;
  return [...conversations(world).all.values()].find(({ attributes }) => attributes.name === `${name}全体员工`);
}

export function bringIntoStaffGroup(world: World, tenantId: string, userId: string) {
  const group = staffGroup(world, tenantId);
  if (!group) return;
  const { name, avatar } = world.school.people.find((person) => person.userId === userId)!;
  const others = group.attributes.memberInfo.filter(({ id }: { id: string }) => id !== userId);
  service(world).addMembers(group, [userId], group.creator);
  service(world).update(group, { memberInfo: [...others, { id: userId, name, avatar }] }, group.creator);
}

export function takeOutOfStaffGroup(world: World, tenantId: string, userId: string) {
  const group = staffGroup(world, tenantId);
  if (group) service(world).removeMembers(group, [userId], group.creator);
}
