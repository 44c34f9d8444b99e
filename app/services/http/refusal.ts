import { type AxiosError, type AxiosResponse, isAxiosError } from 'axios';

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

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Set for what changes something, unless the phone had no network when it was to be sent. */
    mayArrive?: boolean;
  }
}

/** The platform has answered, and said no. */
export const isRefused = (error: unknown): error is AxiosError<Refusal> & { response: AxiosResponse<Refusal> } =>
  isAxiosError(error) && error.response?.status === 400;

/** For services other than the platform: their answer got lost. */
export class ReplyLost extends Error {}

/** A change was sent, and nobody knows whether it was made. */
export const isLost = (error: unknown) =>
  error instanceof ReplyLost || (isAxiosError(error) && !!error.config?.mayArrive && !isRefused(error));

/** For what a user may do without: somebody who has no right to it gets the other answer. The call itself is made with `isQuiet: 'refused'`. */
export async function unlessRefused<Answer, Other>(answer: Answer | Promise<Answer>, otherwise: Other): Promise<Answer | Other> {
  try {
    return await answer;
  } catch (error) {
    if (isRefused(error)) return otherwise;
    throw error;
  }
}

/** Ends work about which the user has been told everything. */
export class ToldAlready extends Error {}

/** The platform has answered that there is no such record: a colleague may have deleted it. */
export class RecordGone extends Error {}
