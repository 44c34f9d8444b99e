/** What a sync message tells the user's other devices to do. */
export enum SyncMessageType {
  REMIND_LATER_WINDOW = 1,
  REMIND_LATER = 2,
  SET_TOP = 3,
  DELETE = 4,
  LEAVE_OFFICE = 5,
  ORG_NAME_UPDATE = 6,
}

export enum MessageCategoryType {
  CUSTOMER_MANAGEMENT = 'customerManagement',
  SALES_MANAGEMENT = 'salesManagement',
  TEACHING_MANAGEMENT = 'teachingManagement',
  PERSONNEL_SERVICE = 'personnelService',
  ATTENDANCE_CLOCK = 'attendanceClock',
  AUDIT = 'audit',
  OTHER = 'other',
}

/** Decides which buttons the card of a work notice has. */
export enum MessageWorkType {
  READ_ONLY = 'readOnly',
  CHECK_DETAIL = 'checkDetail',
  REMIND_LATER = 'remindLater',
}

/** Events of the work-notice page on the app-wide bus. */
export enum PageEventType {
  HEAD_TITLE_SELECT = 'headTitleSelect',
  MESSAGE_CATEGORY_SELECT = 'messageCategorySelect',
  MESSAGE_CATEGORY_CANCEL = 'messageCategoryCancel',
  WAIT_HANDLE_CLICK = 'waitHandleClick',
}

declare module '../services/notices/appEvents' {
  interface AppEvents {
    [PageEventType.HEAD_TITLE_SELECT]: [{ conversation: { id: string } }];
    [PageEventType.MESSAGE_CATEGORY_SELECT]: [{ category: { name: string; value: MessageCategoryType } }];
    [PageEventType.MESSAGE_CATEGORY_CANCEL]: [];
    [PageEventType.WAIT_HANDLE_CLICK]: [];
  }
}
