import dayjs from 'dayjs';
import type { Approval } from '../approvals';
import { fillIn } from '../approvals/filledForms';
import type { FormTemplate } from '../approvals/formTemplates';
import { type Person, phoneOf, userIdOf } from '../people';

const ADMINISTRATOR = userIdOf(2);

const day = (days: number) => dayjs().startOf('day').add(days, 'day').toISOString();

/** Requests that were granted: now their days have to be confirmed, some of which are long past. */
export function createPersonnelForms(people: Person[], templates: FormTemplate[]): Approval[] {
  const applicant = (place: number) => [{ userId: userIdOf(place), name: people[place - 1].name }];
  const formOf = (template: string, place: number, days: number, value: object) =>
    fillIn(
      templates.find(({ id }) => id === template)!,
      people,
      { [template.replace('form-', '')]: [{ applicant: applicant(place), ...value }] },
      { formId: `${template}-${place}`, createdAt: day(days), userId: ADMINISTRATOR, variant: 0 },
    );
  const entry = (place: number, days: number) => formOf('form-entry', place, days - 7, { contact: phoneOf(place), entryDate: day(days) });
  const departure = (place: number, days: number, reason: string) =>
    formOf('form-resignation', place, days - 30, {
      entryDate: new Date(Date.UTC(2018 + (place % 6), 7, 31, 16)).toISOString(),
      scheduledResignationDate: day(days),
      reason,
    });
  return [entry(22, -3), departure(13, -12, '个人发展'), departure(15, 6, '家庭原因')];
}
