/** Phones put such marks around a number that is copied from their address book. */
const INVISIBLE = /[\u200b-\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;

const MOBILE = /^(\+?86)?(1\d{10})$/;

/** What a search asks for: a name without the blanks that were pasted with it, a mobile number as it is stored. */
export function searchedText(text: string) {
  const plain = text.replace(INVISIBLE, '').trim();
  const [, , mobile] = MOBILE.exec(plain.replace(/[\s-]/g, '')) ?? [];
  return mobile ?? plain;
}
