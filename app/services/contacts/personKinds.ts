/** The kinds of records that a person can be made responsible for. */
export enum ContactSelectorOwnerType {
  Family = 'family',
  Student = 'student',
}

export enum PersonResourceType {
  student = '1',
  parent = '2',
  employee = '3',
}

/** Whose tags are picked. */
export enum TagOwner {
  parent = 1,
  student,
}
