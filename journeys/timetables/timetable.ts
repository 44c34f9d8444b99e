import type { Page } from '@playwright/test';
import type { Timetable } from '../../sandbox/school/timetables/planning';
import { button, expect, seen, shown } from '../support';
import { swipe } from '../touch';

export async function openTile(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await button(phone, name).click();
}

/** Removes all lessons and rules, so that every slot is free. */
export function emptyTimetable(timetable: Timetable) {
  timetable.rules = [];
  timetable.lessons = [];
}

/** A cell of the week that is shown, by its weekday, its time and what stands in it. */
export const slot = (phone: Page, name: string | RegExp) => button(phone, name);

const firstDay = (phone: Page) => seen(phone, /^\d\d\/\d\d$/).first();

/** Swipes to a week before or behind, and waits until it is there. */
export async function turnWeek(phone: Page, step: 1 | -1) {
  const before = await firstDay(phone).textContent();
  const [from, to] = step === 1 ? [370, 20] : [20, 370];
  // What is closing above the week may take the first swipe. A week that only loads slowly must not be turned twice.
  await expect(async () => {
    await swipe(phone, [from, 500], [to, 500]);
    await expect(firstDay(phone)).not.toHaveText(before!, { timeout: 8000 });
  }).toPass();
  await expect(seen(phone, /加载中/)).toHaveCount(0);
}

export async function chooseTeacher(phone: Page, department: string, name: string) {
  await shown(phone, '请选择').click();
  await shown(phone, department).last().click();
  await shown(phone, name).click();
  await seen(phone, /^确认\(1/).click();
  await shown(phone, '确定').click();
}

/** Taps beside the sheet. */
export async function closeSheet(phone: Page, title: string) {
  await phone.mouse.click(200, 60);
  await expect(shown(phone, title)).toHaveCount(0);
}
