import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { PeriodType } from '../../app/services/orders/PeriodCardRecord';
import { collectedFaces } from '../../sandbox/api/lessons/faces';
import { giveCard } from '../../sandbox/api/timetables/giveCard';
import { drawFaces } from '../../sandbox/school/lessons/portraits';
import type { Lesson } from '../../sandbox/school/timetables/lessons';
import type { World } from '../../sandbox/world';
import { button } from '../support';

/** 陈思雨, who teaches the lesson. */
export const TEACHER = 5;

export const NAME = '寒假提高班';

/** The only lesson of the school: of 陈思雨, with these children, for 2 of their 20 hours. */
export function holdLesson({ school }: World, names: string[], days = 0) {
  const { timetable, students } = school;
  const group = timetable.groups.find(({ orgId, teachers }) => orgId === 't1-o-2' && teachers.length)!;
  const children = students.filter(({ orgId, signedAt, classEndingAt }) => orgId === 't1-o-2' && signedAt && !classEndingAt);
  const members = names.map((name, index) => {
    const student = Object.assign(children[index], { name, teachers: ['u0005'] });
    const card = giveCard(school, { id: `paid-${index}`, studentId: student.id, hours: 20, consumeUnit: 2, name: `${name}的课时卡` });
    card.plan.periodType = PeriodType.PeriodType1VN;
    card.planned = 2;
    return { studentId: student.id, cardId: card.id };
  });
  Object.assign(group, { members, name: NAME, teachers: ['u0005'], scheduleDateStart: undefined, scheduleDateEnd: undefined });
  const lesson: Lesson = {
    ...{ id: 'lesson', groupId: group.id, tenantId: 't1', teacherId: 'u0005', sequences: [3, 4], hours: 2, scheduledBy: 'u0001' },
    ...{ day: dayjs().add(days, 'day').format('YYYY-MM-DD'), children: members },
  };
  timetable.lessons = [lesson];
  return { ids: members.map(({ studentId }) => studentId) };
}

/** These children's faces are known from now on. */
export function knowFaces(world: World, ids: string[]) {
  for (const id of ids) collectedFaces(world).set(id, { key: `seed/face-collect/${id}.png`, token: id, face: id });
}

/** Holds a picture of these faces before the open camera. */
export async function show(phone: Page, faces: string[]) {
  const chooser = phone.waitForEvent('filechooser');
  await phone.getByText('选择照片').click();
  await (await chooser).setFiles({ name: 'picture.png', mimeType: 'image/png', buffer: drawFaces(faces) });
}

export const act = (phone: Page, action: string) => button(phone, `${action} ${NAME}`).click();
