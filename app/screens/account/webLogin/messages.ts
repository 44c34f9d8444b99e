/** Sent by the phone. Without `isLogin` it only reports that the code was scanned. */
export interface ConfirmationRequest {
  uid: string;
  userId: string;
  isLogin?: boolean;
}

export interface ConfirmationReply {
  /** True if the code has expired. */
  invalid?: boolean;
  loginSucceed?: boolean;
}
