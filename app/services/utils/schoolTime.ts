import dayjs, { type PluginFunc } from 'dayjs';

const MINUTE = 60_000;

/** In minutes. The school's zone has no summer time. */
const OFFSET = 8 * 60;
const SHIFT = OFFSET * MINUTE;

/** A reply can be under way this long before its time is read. What lies below is no wrong clock. */
const TOLERANCE = 15_000;

/** How far the service's clock is ahead of the phone's; 0 for a phone that goes right. */
let ahead = 0;

/** Sets the school's clock by the time that the service has put on a reply. */
export function setSchoolClock(serviceTime: unknown) {
  const measured = Date.parse(String(serviceTime)) - Date.now();
  if (Math.abs(measured - ahead) > TOLERANCE) ahead = Math.abs(measured) > TOLERANCE ? measured : 0;
}

/** The present moment by the service's clock, for comparisons with times that the service has given. */
export const schoolNow = () => Date.now() + ahead;

/** A text such as "2027-01-02T10:00+08:00" names its zone. One without a zone tells what the school's clock shows. */
const ZONE = /(Z|GMT|[+-]\d\d:?\d\d)$/i;

function shifted(date: unknown) {
  if (date === undefined) return schoolNow() + SHIFT;
  if (date === null || (typeof date === 'string' && !ZONE.test(date))) return date;
  return new Date(date as string | number | Date).getTime() + SHIFT;
}

/**
 * Lets the date library read, compare and show all days and times as they are at the school, wherever the phone is. It uses what the
 * library has for UTC: a date holds the school's clock as if that were UTC, and gives the true moment away.
 */
const schoolTime: PluginFunc = (_, { prototype }) => {
  const { parse } = prototype as any;
  const methods: object & ThisType<any> = {
    parse(config: { date: unknown; utc?: boolean }) {
      this.$u = true;
      // Dates that the library makes of its own ones are shifted already.
      parse.call(this, { ...config, utc: true, date: config.utc ? config.date : shifted(config.date) });
    },
    init() {
      const { $d } = this;
      this.$y = $d.getUTCFullYear();
      this.$M = $d.getUTCMonth();
      this.$D = $d.getUTCDate();
      this.$W = $d.getUTCDay();
      this.$H = $d.getUTCHours();
      this.$m = $d.getUTCMinutes();
      this.$s = $d.getUTCSeconds();
      this.$ms = $d.getUTCMilliseconds();
    },
    valueOf() {
      return this.$d.getTime() - SHIFT;
    },
    toDate(kind?: string) {
      return new Date(kind === 's' ? this.$d : this.valueOf());
    },
    toISOString() {
      return this.toDate().toISOString();
    },
    utcOffset: () => OFFSET,
  };
  Object.assign(prototype, methods);
};

dayjs.extend(schoolTime);
