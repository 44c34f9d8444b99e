/** The platform writes the same id as a number in one reply and as a text in another; keys of objects are always texts. */
export const isSameId = (one: string | number, other: string | number) => String(one) === String(other);
