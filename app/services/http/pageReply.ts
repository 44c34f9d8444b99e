/** How list endpoints answer; `total` counts all matching rows. */
export interface PageReply<Row> {
  total: number;
  data: Row[];
}

/** The platform may leave out the total, the rows or the whole page where there are none. */
export function pageOf<Row, More = unknown>(reply?: (Partial<PageReply<Row>> & More) | null): PageReply<Row> & More {
  const data = reply?.data ?? [];
  return { ...(reply as More), total: reply?.total ?? data.length, data };
}
