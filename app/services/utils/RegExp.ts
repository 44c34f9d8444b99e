/** The first three digits of every mobile number in use. */
export const MOBILE_NETWORK = '1[3-9]\\d';

const mobilePhone = new globalThis.RegExp(`^${MOBILE_NETWORK}\\d{8}$`);
/** Local numbers begin with 2 to 8: "1351234" is the beginning of a mobile one. */
const telephone = /^(?:0\d{2,3}-?\d{7,8}|[2-8]\d{6,7}|400-?\d{3}-?\d{4})$/;

/** What may be typed into the app's inputs; each pattern tests a whole text. */
export const RegExp = {
  mobilePhone,
  telephone,
  phone: new globalThis.RegExp(`${mobilePhone.source}|${telephone.source}`),
  /** Uyghur and Tibetan names can contain a dot, which is written in two ways. A name can't consist of blanks alone. */
  username: /^(?=.*[^ ·•])[\u4e00-\u9fa5A-Za-z ·•]{2,20}$/,
  otherName: /^[\u4e00-\u9fa5A-Za-z\d]{2,20}$/,
  chinese: /^[\u4e00-\u9fa5]$/,
  password: /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[A-Za-z\d]{8,16}$/,
  email: /^\w+(?:[-+.]\w+)*@\w+(?:-\w+)*\.\w+(?:[-.]\w+)*$/,
  idCard: /^(?:[1-9]\d{7}(?:0\d|1[0-2])(?:[0-2]\d|3[01])\d{3}|[1-9]\d{5}[1-9]\d{3}(?:0\d|1[0-2])(?:[0-2]\d|3[01])(?:\d{4}|\d{3}[Xx]))$/,

  /** Returns a file's name up to the first dot, the suffix from there on, or both. */
  getFileExe(path: string, part?: 'name' | 'suffix') {
    const [file, name, suffix] = /([^/.]*)(\.[^/]*)$/.exec(path) ?? [path, path, path];
    if (part === 'name') return name;
    return part === 'suffix' ? suffix : file;
  },
};
