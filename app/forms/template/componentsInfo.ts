import { ControlLibrarySettings as controls, type SettingsClass, type TemplateProps } from './settings';
import { DatabaseSettings, FinanceSuiteSettings, ParentSuiteSettings, PersonnelSuiteSettings } from './suites';

export const ComponentCategories = {
  CONTROL_LIBRARY: 'control-library',
  FINANCE_SUITE: 'finance-suite',
  PERSONNEL_SUITE: 'personnel-suite',
  PARENT_SUITE: 'parent-suite',
  DATABASE_SUITE: 'database-suite',
} as const;

/** How the palette shows a kind, and what makes an entry of it. */
export interface ComponentInfo {
  name: string;
  icon: string;
  desc: string;
  settings: SettingsClass;
}

const info = (settings: SettingsClass, name: string, icon: string, desc = ''): ComponentInfo => ({ name, icon, desc, settings });

const { Recommendation, RefundApprove } = FinanceSuiteSettings;
const { Entry, Resignation, Adjustment, Leave, Travel } = PersonnelSuiteSettings;

export const componentsInfo = {
  controlLibrary: [
    info(controls.Input, '单行输入框', 'icondanhangshurukuang'),
    info(controls.Textarea, '多行输入框', 'iconduohangshurukuang'),
    info(controls.NumberInput, '数字输入框', 'iconshuzishurukuang'),
    info(controls.Select, '单选框', 'icondanxuankuang'),
    info(controls.MultiSelect, '多选框', 'iconduoxuankuang'),
    info(controls.DropDown, '下拉框', 'iconxialakuang'),
    info(controls.DatePicker, '日期', 'iconriqi'),
    info(controls.DateRangePicker, '日期范围', 'iconriqiqujian1'),
    info(controls.ImagePicker, '图片', 'icontupian'),
    info(controls.Description, '说明文字', 'iconriqiqujian'),
    info(controls.Address, '地址', 'icondizhi'),
    info(controls.Location, '定位', 'icondingwei'),
    info(controls.Amount, '金额(元)', 'iconjine'),
    info(controls.Annex, '附件', 'iconfujian'),
    info(controls.Contact, '联系人', 'iconlianxiren'),
    info(controls.Department, '部门', 'iconbumen1'),
    info(controls.Calculate, '计算公式', 'iconjisuangongshi'),
    info(controls.SplitLine, '分割线', 'iconfengexian'),
  ],
  financeSuite: [
    info(Recommendation, '推荐单套件', 'icontuijiandan', '推荐人填写单'),
    info(RefundApprove, '退费申请单套件', 'icontuifeidan', '退费申请单'),
  ],
  personnelSuite: [
    info(Entry, '入职套件', 'iconruzhitaojian', '自动添加待入职'),
    info(Resignation, '离职套件', 'iconlizhitaojian', '指导离职面谈'),
    info(Adjustment, '补卡套件', 'iconbukataojian'),
    info(Leave, '请假套件', 'iconqingjiataojian'),
    info(Travel, '出差套件', 'iconchuchataojian'),
  ],
  parentSuite: [info(ParentSuiteSettings.StudentLeave, '学员请假套件', 'icontuijiandan', '联动课表')],
  databaseSuite: [info(DatabaseSettings.Lecture, '课堂讲义套件', 'iconketangjiangyitaojian', '上传讲义')],
};

const infoByName = new Map(
  Object.values(componentsInfo)
    .flat()
    .map((entry) => [new entry.settings().componentName, entry]),
);

export const getComponentInfo = (name: string) => infoByName.get(name)!;

export const getComponentSettings = (name: string, props?: TemplateProps) => new (getComponentInfo(name).settings)(props);

/** An entry of the palette, with settings of its own. */
export class ComponentItem {
  readonly settings;

  constructor(
    readonly info: ComponentInfo,
    props?: TemplateProps,
  ) {
    this.settings = new info.settings(props);
  }
}
