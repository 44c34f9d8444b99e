import { MessageCategoryType } from '../../../im/syncTypes';

export interface Category {
  name: string;
  value: MessageCategoryType;
}

export const categoryList: Category[] = [
  { name: '客户管理', value: MessageCategoryType.CUSTOMER_MANAGEMENT },
  { name: '销售管理', value: MessageCategoryType.SALES_MANAGEMENT },
  { name: '教学管理', value: MessageCategoryType.TEACHING_MANAGEMENT },
  { name: '人事服务', value: MessageCategoryType.PERSONNEL_SERVICE },
  { name: '考勤打卡', value: MessageCategoryType.ATTENDANCE_CLOCK },
  { name: '审批', value: MessageCategoryType.AUDIT },
  { name: '其他', value: MessageCategoryType.OTHER },
];
