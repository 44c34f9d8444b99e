import type { Person } from '../people';
import type { Approval } from '.';
import type { FormTemplate } from './formTemplates';

/** What was written into each field, one text after the other. */
export type FieldTexts = Record<string, unknown[]>;

interface Filling extends Pick<Approval, 'formId' | 'createdAt' | 'link'> {
  userId: string;
  /** Which of the texts. */
  variant: number;
}

/** A form that one of the staff has filled in, and that nobody has to decide on. */
export function fillIn(template: FormTemplate, people: Person[], texts: FieldTexts, { userId, variant, ...about }: Filling): Approval {
  const { id, tenantId, name, items } = template;
  const valueOf = (field: string) => texts[field]?.[variant % texts[field].length];
  return {
    ...about,
    tenantId,
    templateId: id,
    name,
    startUserId: userId,
    startUserName: people.find((person) => person.userId === userId)!.name,
    readBy: [],
    status: 'approved',
    body: items.map(({ componentName, props }) => ({ id: props.id!, componentName, value: valueOf(props.id!) })),
    formBody: items,
  };
}
