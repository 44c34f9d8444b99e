import { FilterStore } from '../../../ui/filter/FilterStore';
import type { AuditFilter } from './AuditListStore';

type Choices = { [field in keyof AuditFilter]: AuditFilter[field] | Date };

/** Gives the list only what was chosen, with times as texts. */
const chosen = (choices: Choices): AuditFilter =>
  Object.fromEntries(
    Object.entries(choices)
      .filter(([, value]) => value)
      .map(([field, value]) => [field, value instanceof Date ? value.toISOString() : value]),
  );

export class AuditFilterStore extends FilterStore<Choices> {
  constructor(filter: AuditFilter | undefined, callBack: (filter: AuditFilter) => void) {
    super(filter, (choices) => callBack(chosen(choices)));
  }
}
