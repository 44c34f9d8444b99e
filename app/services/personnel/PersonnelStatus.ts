/** What an administrator has to confirm. */
export enum PersonnelStatus {
  induction = 1,
  departure = 2,
}
