/** The search bar hands over its text without the dot of names like 阿依古丽·买买提, which are searched as they were typed. */
export const asTyped = (submitted: string, typed: string) => (typed.replaceAll('·', '') === submitted ? typed : submitted);
