import type { RecommendationValue } from '../../../app/forms/suites/Recommendation';
import type { Approval } from '../approvals';
import { fillIn } from '../approvals/filledForms';
import type { FormTemplate } from '../approvals/formTemplates';
import type { Family } from '../parents/families';
import { dayAt } from '../parents/history';
import { type Person, userIdOf } from '../people';
import type { Student } from '../students/students';
import { REGULAR } from './orders';

const COUNT = 25;

/** Places of those who recommend a family, and of those who write it down. */
const REFERRERS = [12, 13, 20];
const SUBMITTERS = [11, 14, 10, 16];

/** Everybody claims to have brought the family that buys every week. */
export function recommendationForms(templates: FormTemplate[], people: Person[], students: Student[], families: Family[]) {
  const template = templates.find(({ id }) => id === 'form-recommendation')!;
  const { name: parentName, phone: parentContact } = families.find(({ id }) => id === REGULAR.family)!;
  const { name: studentName } = students.find(({ familyId }) => familyId === REGULAR.family)!;
  const personOf = (places: number[], index: number) => {
    const userId = userIdOf(places[index % places.length]);
    return [{ userId, name: people.find((person) => person.userId === userId)!.name }];
  };
  return Array.from({ length: COUNT }, (_, index): Approval => {
    const submitter = personOf(SUBMITTERS, index);
    const value: RecommendationValue = { parentName, parentContact, studentName, referrer: personOf(REFERRERS, index), submitter };
    const formId = `TJ${String(index + 1).padStart(6, '0')}`;
    return fillIn(
      template,
      people,
      { recommendation: [value] },
      { formId, createdAt: dayAt(index - COUNT, 11), userId: submitter[0].userId, variant: 0 },
    );
  });
}
