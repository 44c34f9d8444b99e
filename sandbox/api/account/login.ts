import { AgreementType } from '../../../app/screens/account/AgreementType';
import type { LoginInfo, ProtocolInfo, SmsPurpose } from '../../../app/screens/account/api';
import type { UserEnv } from '../../../app/services/session/userEnv';
import { UserStatus } from '../../../app/services/session/userInfo';
import { agreementUrl } from '../../agreements';
import { organisationsOf } from '../../school/membership';
import { sessions } from '../../sessions';
import { smsCodes } from '../../smsCodes';
import { type Call, type Endpoints, Refused } from '../endpoint';

interface Device {
  deviceType: string;
  deviceId: string;
}

const findPerson = ({ world }: Call, phone: string) => world.school.people.find((person) => person.phone === phone);

function knownPerson(call: Call, phone: string) {
  const person = findPerson(call, phone);
  if (!person) throw new Refused('该手机号未注册');
  return person;
}

function unknownPhone(call: Call, phone: string) {
  if (findPerson(call, phone)) throw new Refused('该手机号已被注册');
}

function logIn(call: Call<Device>, { userId, status }: { userId: string; status: UserStatus }): LoginInfo {
  if (status === UserStatus.Freeze) throw new Refused('账号已被冻结，请联系管理员');
  return { token: sessions(call.world).start(userId, call.body.deviceId).token };
}

export const account: Endpoints = {
  'POST api/pub/user/mobile-code'(call: Call<{ phone: string; type: SmsPurpose }>) {
    const { phone, type } = call.body;
    if (!/^1[3-9]\d{9}$/.test(phone)) throw new Refused('手机号格式不正确');
    if (type === 'registration' || type === 'resetPhone') unknownPhone(call, phone);
    else knownPerson(call, phone);
    smsCodes(call.world).send(phone, type);
  },

  'GET api/pub/user/valid-mobile-code'({ world, query }: Call<unknown, { phone: string; code: string; type: SmsPurpose }>) {
    smsCodes(world).check(query.phone, query.type, query.code);
  },

  'POST api/pub/user/login'(call: Call<{ phone: string; password: string } & Device>) {
    const person = findPerson(call, call.body.phone);
    if (person?.password !== call.body.password) throw new Refused('手机号或密码错误');
    return logIn(call, person);
  },

  /** The code stays valid after the login, so that a phone that lost the reply can try again. */
  'POST api/pub/user/login/mobile-code'(call: Call<{ phone: string; code: string } & Device>) {
    const { phone, code } = call.body;
    const person = knownPerson(call, phone);
    smsCodes(call.world).check(phone, 'login', code);
    return logIn(call, person);
  },

  'PUT api/pub/user/password'(call: Call<{ phone: string; code: string; password: string }>) {
    const { phone, code, password } = call.body;
    const person = knownPerson(call, phone);
    smsCodes(call.world).use(phone, 'resetPwd', code);
    person.password = password;
    sessions(call.world).endAllOf(person.userId);
  },

  'POST api/pub/user/registration'(
    call: Call<{ phone: string; code: string; name: string; password: string; agreeProtocol: boolean } & Device>,
  ) {
    const { phone, code, name, password, agreeProtocol } = call.body;
    const { people } = call.world.school;
    unknownPhone(call, phone);
    if (!agreeProtocol) throw new Refused('请先同意服务协议和隐私政策');
    smsCodes(call.world).use(phone, 'registration', code);
    const userId = `u${String(people.length + 1).padStart(4, '0')}`;
    people.push({ userId, name, phone, password, status: UserStatus.Activated, avatar: '', email: '' });
  },

  'GET api/pub/user/protocol'({ query, origin }: Call<unknown, { type: AgreementType }>): ProtocolInfo {
    if (!Object.values(AgreementType).includes(query.type)) throw new Refused('协议不存在');
    return { url: agreementUrl(origin, query.type) };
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
