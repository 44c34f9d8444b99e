export enum TenantUserType {
  temp = 'temp',
  official = 'official',
}

export enum TenantInviteState {
  invite = 0,
  inviting = 1,
  waitInvite = 2,
}

export enum RoleKind {
  default = 1,
  custom = 2,
}
