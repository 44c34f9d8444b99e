/** The value types of the template categories. They are empty: no kind has a type of its own. */
export const ControlLibraryValue = Object.freeze({});
export const FinanceSuiteValue = Object.freeze({});
export const PersonnelSuiteValue = Object.freeze({});
export const ParentSuiteValue = Object.freeze({});
export const DatabaseValue = Object.freeze({});
