/*
 * Holds the certificates of tenant `t1` as a fixed list, built by a helper that turns role names
 * into role ids and people's places into user ids. Task plans refer to certificates by name, so a
 * name changed here has to change there too.
 */
import { userIdOf } from '../people';
import { roleIdOf } from './roles';

export interface Certificate {
  name: string;
  roleId: string;
  /** The level of the role that the certificate belongs to. */
  level: number;
  /** A picture in `badges/`. */
  badge: string;
  /** What personnel management grants it for, each to some people. */
  grants?: { name: string; to: string[] }[];
}

export const LEVELS = 5;

/**
 * A grant starts with its name, and places in the school's list follow: `['教案评比', 1]` gets `to:
 * [userIdOf(1)]`, while `['年度考评']` alone gets an empty `to`.
 */
const certificate = (role: string, level: number, name: string, badge: string, grants: [name: string, ...people: number[]][] = []) => ({
  name,
  roleId: roleIdOf('t1', role),
  level,
  badge,
  grants: grants.map(([grant, ...people]) => ({ name: grant, to: people.map(userIdOf) })),
});

export const certificates: Certificate[] = [
  certificate('培训讲师', 1, '讲师上岗证', 'blue', [['入职资格审核', 2]]),
  certificate('培训讲师', 1, '普通话证书', 'green', [['学历与资质审核', 1], ['年度考评'], ['市级教师技能大赛'], ['校区推荐']]),
  certificate('培训讲师', 2, '教案设计证书', 'gold', [['教案评比', 1]]),
  certificate('培训讲师', 2, '课堂管理证书', 'red'),
  certificate('培训讲师', 3, '口算教学证书', 'blue'),
  certificate('培训讲师', 3, '金牌讲师', 'gold', [['年度考评']]),
  certificate('校长', 1, '办学管理证书', 'red', [['任职资格审核', 1]]),
  certificate('校长', 1, '安全责任人证书', 'green', [['消防培训', 1]]),
  certificate('校长', 2, '优秀管理者', 'gold', [['年度考评', 1]]),
  certificate('校长', 2, '财务管理证书', 'blue', [['财务培训', 1]]),
  certificate('行政主管', 1, '消防安全证书', 'red'),
  certificate('数学老师', 1, '新教师上岗证', 'blue'),
  certificate('数学老师', 2, '中考辅导证书', 'gold', [['教研组评定']]),
];
