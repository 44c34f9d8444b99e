export enum CompanyInviteStatus {
  waitHandle = 0,
  agree = 1,
  refuse = 2,
}
