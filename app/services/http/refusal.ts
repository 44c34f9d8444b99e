import { type AxiosError, type AxiosResponse, isAxiosError } from 'axios';
import { LoginEnded } from '../session/login';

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

/** The platform does not know the login any more. */
export const isExpired = (error: unknown) => isRefused(error) && error.response.data?.code === ResponseErrorCode.TOKEN_EXPIRE;

/** For services other than the platform: their answer got lost. */
export class ReplyLost extends Error {}

/** A change was sent, and nobody knows whether it was made. */
export const isLost = (error: unknown) =>
  error instanceof ReplyLost || (isAxiosError(error) && !!error.config?.mayArrive && !isRefused(error));

/**
 * For what only adds something to a page: whatever goes wrong, the page gets the other answer. Only the end of a login still counts. The call
 * itself is made with `isQuiet: 'refused'`, so the user is told of everything but a missing right.
 */
export async function extra<Answer, Other>(answer: Promise<Answer>, otherwise: Other): Promise<Answer | Other> {
  try {
    return await answer;
  } catch (error) {
    if (error instanceof LoginEnded || isExpired(error)) throw error;
    return otherwise;
  }
}

/** For what must be known before going on, unless the user has no right to it: then they get the other answer. The call is made as above. */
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
