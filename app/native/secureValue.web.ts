/** A browser has no storage more secret than its plain one. */
export const secureValue = undefined;
