import { ResponseErrorCode } from '../../app/services/http/refusal';
import type { Person } from '../school';
import type { World } from '../world';

export interface Call<Body = any, Query = any> {
  world: World;
  body: Body;
  query: Query;
  /** Parts of the path that the endpoint names with a colon. */
  params: Record<string, string>;
  /** The person to whom the login token belongs. Open endpoints (`pub/`) have nobody. */
  user: Person;
  token: string;
  /** The institution and organisation of the headers; the caller belongs to both. */
  tenantId: string;
  orgId: string;
  /** The address that the caller reached the sandbox by. */
  origin: string;
}

/** Keyed by method and path, as in "GET api/user/env"; `api-hz/` names the second base path. */
export type Endpoints = Record<string, (call: Call) => unknown>;

/** The platform's way to say no: HTTP 400 with a code and a text for the user. */
export class Refused extends Error {
  constructor(
    message: string,
    readonly code = ResponseErrorCode.USER_ALERT,
  ) {
    super(message);
  }
}

export interface Place {
  page?: number | string;
  size?: number | string;
  /** How many rows are skipped, where the endpoint counts no pages. */
  offset?: number;
}

/** One page of a list, as every list endpoint answers. */
export function pageOf<Row>(rows: Row[], { page = 1, size = 10, offset = (Number(page) - 1) * Number(size) }: Place) {
  return { total: rows.length, data: rows.slice(offset, offset + Number(size)) };
}
