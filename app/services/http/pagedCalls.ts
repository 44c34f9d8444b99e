import { apiClient, type Quiet } from './HttpClient';
import type { PageReply } from './pageReply';

/** Creates the call of a list endpoint that takes its filter in the body. */
export const pagedPost =
  <Row, Filter extends object>(path: string) =>
  (filter: Filter, page: number, size: number, isQuiet?: Quiet) =>
    apiClient.post<PageReply<Row>>(path, { ...filter, page, size }, { isQuiet });

/** Creates the call of a list endpoint that takes its filter in the query. */
export const pagedGet =
  <Row, Filter extends object>(path: string) =>
  (filter: Filter, page: number, size: number) =>
    apiClient.get<PageReply<Row>>(path, { params: { ...filter, page, size } });
