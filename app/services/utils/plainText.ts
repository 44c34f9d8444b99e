/** Blanks of every kind, and the invisible marks that come along when a number is pasted from an address book. */
const BLANKS = /[\s\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g;
const DASHES = /[-\u2010-\u2015\u2212\uff0d]/g;

/** Commas stand between thousands, or nowhere. */
const NUMBER = /^([+-]?)(\d+|\d{1,3}(?:,\d{3})+|(?=\.\d))(?:(\.\d+)|\.)?$/;

/** Reads a number as people write it: "1,500.50" gives "1500.50". Whatever is no number stays as it is, for a rule to refuse. */
export function plainNumber(text: string) {
  const [, sign, whole, decimals = ''] = NUMBER.exec(text.replace(BLANKS, '').replaceAll('，', ',')) ?? [];
  return whole === undefined ? text : `${sign}${whole.replaceAll(',', '') || '0'}${decimals}`;
}

/** Reads a phone number as people write it: "+86 139-0013-9133" gives "13900139133". Other numbers than mobile ones only lose their blanks. */
export function plainPhone(text: string) {
  const phone = text.replace(BLANKS, '');
  const [, mobile] = /^(?:(?:\+|00)?86)?(1\d{10})$/.exec(phone.replace(DASHES, '')) ?? [];
  return mobile ?? phone;
}
