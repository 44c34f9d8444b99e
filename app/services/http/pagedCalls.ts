import { apiClient } from './HttpClient';
import type { PathTo } from './PathTo';

/** Creates the call of a list endpoint that takes its filter in the body. */
export const pagedPost =
  <Row, Filter extends object>(path: PathTo<Row>, client = apiClient) =>
  (filter: Filter, page: number, size: number) =>
    client.postPage<Row>(path, { ...filter, page, size });

/** Creates the call of a list endpoint that takes its filter in the query. */
export const pagedGet =
  <Row, Filter extends object>(path: PathTo<Row>, client = apiClient) =>
  (filter: Filter, page: number, size: number) =>
    client.getPage<Row>(path, { params: { ...filter, page, size } });
