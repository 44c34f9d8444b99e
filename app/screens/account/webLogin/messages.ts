/** From the phone. Without `isLogin` it only tells that the code was scanned. */
export interface ConfirmationRequest {
  uid: string;
  userId: string;
  isLogin?: boolean;
}

export interface ConfirmationReply {
  /** The code can no longer be used. */
  invalid?: boolean;
  loginSucceed?: boolean;
}
