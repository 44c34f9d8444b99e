export enum StaffMemberStatus {
  member = 0,
  onJob = 1,
  dimission = 2,
}

/** Whether a number can be added to the staff. */
export enum PhoneStatus {
  free = 0,
  former = 1,
  refused = 2,
}
