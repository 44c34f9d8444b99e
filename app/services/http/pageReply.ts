/** How list endpoints answer; `total` counts all matching rows. */
export interface PageReply<Row> {
  total: number;
  data: Row[];
}
