import type { SentUserData, UserData } from '../../../app/screens/account/mine/api';
import type { Person } from '../../school';
import { sessions } from '../../sessions';
import { smsCodes } from '../../smsCodes';
import { type Call, type Endpoints, Refused } from '../endpoint';

/** After a change of phone number or password, the user has to log in again on every phone. */
const endSessions = ({ world, user }: Call) => sessions(world).endAllOf(user.userId);

function checkPassword(user: Person, password: string) {
  if (user.password !== password) throw new Refused('原密码错误');
}

export const mine: Endpoints = {
  'GET api/user/info': ({ user: { userId, name, avatar, phone, email, gender } }): UserData => ({
    id: userId,
    name,
    avatar,
    phone,
    email,
    gender,
  }),

  /** Missing fields stay as they are. The phone number is changed by another endpoint. */
  'POST api/user/info'({ user, body }: Call<SentUserData>) {
    const { name = user.name, avatar = user.avatar, email = user.email, gender = user.gender } = body;
    Object.assign(user, { name, avatar, email, gender: gender === undefined || gender === null ? undefined : Number(gender) });
  },

  'POST api/user/validpwd': ({ user, body }: Call<{ pwd: string }>) => user.password === body.pwd,

  'POST api/user/resetpwd'(call: Call<{ oldPwd: string; newPwd: string }>) {
    checkPassword(call.user, call.body.oldPwd);
    call.user.password = call.body.newPwd;
    endSessions(call);
  },

  'POST api/user/reset-phone'(call: Call<{ phone: string; code: string; pwd: string }>) {
    const { world, user, body } = call;
    checkPassword(user, body.pwd);
    if (world.school.people.some(({ phone }) => phone === body.phone)) throw new Refused('该手机号已被注册');
    smsCodes(world).use(body.phone, 'resetPhone', body.code);
    user.phone = body.phone;
    endSessions(call);
  },
};
