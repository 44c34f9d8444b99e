import type { FunctionReply, RolesReply } from '../../../app/screens/account/api';
import { icons } from '../../icons';
import { functionsOf, postOf } from '../../school/functions';
import { organisationsOf } from '../../school/membership';
import { rolesOf } from '../../school/tasks/roles';
import type { Call, Endpoints } from '../endpoint';
import { ownPost } from '../visibility';

/** Everybody has the cloud disk. It is a tab and not a function of the workbench. */
const CLOUD_DISK = '云盘';

export const workbench: Endpoints = {
  'GET api/tenant/role/level/me'(call): RolesReply {
    const { userId, name } = call.user;
    const { school } = call.world;
    const institution = school.institutions.find(({ id }) => id === call.tenantId);
    return {
      roles: rolesOf(school, userId, ownPost(call).org).map((role) => ({ ...role, ...(role.level && { levelName: '级' }) })),
      nickName: institution?.names[userId] ?? name,
    };
  },

  'GET api/tenant/route/me'(call): FunctionReply {
    const { addressOf } = icons(call.world);
    return {
      work: functionsOf(ownPost(call)).map(({ name, functions }) => ({
        name,
        children: functions.map((granted) => ({ id: granted.id, name: granted.name, icon: addressOf(call.origin, granted.id) })),
      })),
    };
  },

  /** Asked with the name of a function before its screen opens in another organisation. */
  'GET api/user/route'(call: Call<unknown, { name: string; orgId: string }>) {
    const { world, user, query } = call;
    const org = organisationsOf(world.school, user.userId).find(({ id }) => id === query.orgId);
    const held = org ? functionsOf(postOf(world.school, user.userId, org)).flatMap(({ functions }) => functions) : [];
    return { hasRoute: (!!org && query.name === CLOUD_DISK) || held.some(({ name }) => name === query.name) };
  },
};
