import { createHash } from 'node:crypto';
import { UserStatus } from '../../app/services/session/userInfo';

export interface Person {
  userId: string;
  name: string;
  phone: string;
  /** As the app sends it: the lower-case hexadecimal SHA-256 digest of the typed text. */
  password: string;
  status: UserStatus;
  avatar: string;
  gender?: 0 | 1;
  email: string;
}

export const digest = (text: string) => createHash('sha256').update(text).digest('hex');

/** Everybody of the seeded school logs in with this password, or with an SMS code. */
export const PASSWORD = 'Teacher123';

const [GIRL, BOY] = [0, 1] as const;

const names: [name: string, gender: 0 | 1][] = [
  ['王静', GIRL],
  ['李明', BOY],
  ['张晓慧', GIRL],
  ['刘洋', BOY],
  ['陈思雨', GIRL],
  ['杨帆', BOY],
  ['赵欣怡', GIRL],
  ['黄志强', BOY],
  ['周婷', GIRL],
  ['吴昊天', BOY],
  ['徐丽娜', GIRL],
  ['孙浩', BOY],
  ['马晓燕', GIRL],
  ['朱建国', BOY],
  ['胡雪', GIRL],
  ['郭子豪', BOY],
  ['何雨桐', GIRL],
  ['林峰', BOY],
  ['高洁', GIRL],
  ['罗宇航', BOY],
  ['郑雅文', GIRL],
  ['梁伟', BOY],
  ['谢佳琪', GIRL],
  ['宋明哲', BOY],
  ['唐诗涵', GIRL],
  ['许文博', BOY],
  ['邓丽华', GIRL],
  ['冯凯', BOY],
  ['韩梅', GIRL],
  ['曹俊杰', BOY],
  ['彭雨薇', GIRL],
  ['曾祥瑞', BOY],
  ['肖红', GIRL],
  ['田野', BOY],
  ['董慧敏', GIRL],
  ['潘宇', BOY],
  ['袁雪莲', GIRL],
  ['蔡明辉', BOY],
  ['蒋欣', GIRL],
  ['阿依古丽·买买提', GIRL],
  // Belongs to no institution.
  ['沈知远', BOY],
  ['方明慧', GIRL],
];

/** Places count from 1. */
export const userIdOf = (place: number) => `u${String(place).padStart(4, '0')}`;

export const phoneOf = (place: number) => String(13800138000 + place);

export const createPerson = (name: string, gender: 0 | 1, place: number): Person => ({
  userId: userIdOf(place),
  name,
  phone: phoneOf(place),
  password: digest(PASSWORD),
  status: UserStatus.Activated,
  avatar: '',
  gender,
  email: place % 3 === 1 ? '' : `staff${place}@zavine.example`,
});

export const createPeople = () => names.map(([name, gender], index) => createPerson(name, gender, index + 1));
