import { apiClient, type Quiet } from './HttpClient';
import type { PathTo } from './PathTo';

/** Creates the call of a list endpoint that takes its filter in the body. */
export const pagedPost =
  <Row, Filter extends object>(path: PathTo<Row>, client = apiClient) =>
  (filter: Filter, page: number, size: number, isQuiet?: Quiet) =>
    client.postPage<Row>(path, { ...filter, page, size }, { isQuiet });

/** Creates the call of a list endpoint that takes its filter in the query. */
export const pagedGet =
  <Row, Filter extends object>(path: PathTo<Row>, client = apiClient) =>
  (filter: Filter, page: number, size: number) =>
    client.getPage<Row>(path, { params: { ...filter, page, size } });
