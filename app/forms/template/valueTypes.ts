/** The categories' value types, beside their settings; no kind has one. */
export const ControlLibraryValue = Object.freeze({});
export const FinanceSuiteValue = Object.freeze({});
export const PersonnelSuiteValue = Object.freeze({});
export const ParentSuiteValue = Object.freeze({});
export const DatabaseValue = Object.freeze({});
