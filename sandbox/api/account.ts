import type { LoginInfo, SmsPurpose, UserEnv } from '../../app/screens/account/api';
import { organisationsOf } from '../school/membership';
import { sessions } from '../sessions';
import { smsCodes } from '../smsCodes';
import { Refused, type Call, type Endpoints } from './endpoint';

const findPerson = ({ world }: Call, phone: string) => world.school.people.find((person) => person.phone === phone);

export const account: Endpoints = {
  'POST api/pub/user/mobile-code'({ world, body }: Call<{ phone: string; type: SmsPurpose }>) {
    smsCodes(world).send(body.phone, body.type);
  },

  'POST api/pub/user/login/mobile-code'(call: Call<{ phone: string; code: string; deviceId: string }>): LoginInfo {
    const { phone, code, deviceId } = call.body;
    const person = findPerson(call, phone);
    if (!person) throw new Refused('该手机号未注册');
    smsCodes(call.world).use(phone, 'login', code);
    return { token: sessions(call.world).start(person.userId, deviceId).token };
  },

  'GET api/user/env'({ world, user }): UserEnv {
    const { userId, name, avatar, phone, status } = user;
    const own = organisationsOf(world.school, userId);
    const tenants = world.school.institutions
      .map(({ id, name: tenantName, img }) => ({
        id,
        name: tenantName,
        img,
        orgs: own
          .filter(({ tenantId }) => tenantId === id)
          .map((org) => ({ id: org.id, name: org.name, isRoot: !org.parentId, img: '', count: 0 })),
      }))
      .filter(({ orgs }) => orgs.length);
    return { tenants, userInfo: { userId, name, avatar, phone, status } };
  },

  'GET api/user/logout'({ world, token }) {
    sessions(world).end(token);
  },
};
