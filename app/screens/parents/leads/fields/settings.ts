import type { FormValues } from '../../../../forms/FormObject';
import { InfoLibApi, type StaffUser } from '../../../../services/parents/InfoLibApi';
import type { TagSelectionMap } from '../../../../ui/filter/TagChoice';

/** Where parents may come from, as options of the row "信息来源". */
export async function loadSources() {
  const sources = await InfoLibApi.getInfoSource();
  return sources.map(({ id, name }) => ({ label: name, value: id }));
}

/** The settings that both forms have for parents who come into the library, in the form that the platform takes. */
export function settingsOf({ parentTags = {}, infoSource, owner, sharer = [] }: FormValues) {
  return {
    parentTags: Object.values(parentTags as TagSelectionMap).flatMap((tags) => tags.map(({ id }) => id)),
    infoFrom: infoSource[0] as string,
    owner: (owner as StaffUser | undefined)?.userId,
    sharers: (sharer as StaffUser[]).map(({ userId }) => userId),
  };
}
