export enum ResponseErrorCode {
  USER_ALERT = 1,
  FRONT_HANDLE = 2,
  TOKEN_EXPIRE = 3,
  PAGE_HANDLE = 4,
  SUB_ADMIN_AUTH = 5,
}

/** Body of a refused request. */
export interface Refusal {
  code: ResponseErrorCode;
  message: string;
}
