export { ComponentName, formSuiteList } from './ComponentName';
export { ComponentCategories, ComponentItem, componentsInfo, getComponentInfo, getComponentSettings } from './componentsInfo';
export { constant } from './constant';
export { rules } from './formatRules';
export { ComponentSettings, ControlLibrarySettings, type TemplateItem, type TemplateProps } from './settings';
export { DatabaseSettings, FinanceSuiteSettings, ParentSuiteSettings, PersonnelSuiteSettings } from './suites';
export { BaseFormItem, TemplateFormatter } from './TemplateFormatter';
export * from './valueTypes';
