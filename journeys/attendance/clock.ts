import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import type { Sandbox } from '../../sandbox';
import { setAttendanceClock } from '../../sandbox/api/attendance/testActions';

/** A Tuesday: everybody works on it and on the next day, whenever the journey runs. */
export const tuesday = dayjs().add(1, 'week').day(2).startOf('day');

/** Moves the platform and the phones to a moment. */
export async function moveTo(sandbox: Sandbox, time: dayjs.Dayjs, ...phones: Page[]) {
  for (const phone of phones) await phone.clock.setSystemTime(time.toDate());
  setAttendanceClock(sandbox.world, time);
}

/** Places as phones measure them, some hundred metres beside the map's. */
export const SCHOOL = { latitude: 39.91993, longitude: 116.44 };
export const FAR_AWAY = { latitude: 39.96, longitude: 116.38 };

export async function stand(phone: Page, place: typeof SCHOOL) {
  await phone.context().grantPermissions(['geolocation']);
  await phone.context().setGeolocation(place);
}
