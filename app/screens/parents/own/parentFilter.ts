/** The filter of one tab of the parent list. */
export interface ParentFilter {
  sharer?: string;
  /** Ids of information sources. */
  infoFrom?: string[];
  followAction?: string[];
  followDateStart?: Date;
  followDateEnd?: Date;
  signedTypeDateStart?: Date;
  signedTypeDateEnd?: Date;
  /** Tag groups of which a parent has no tag; with `noAll` they are all that there were. */
  noTags?: string[];
  noAll?: boolean;
  /** Chosen tag ids by tag group. */
  signs?: Record<string, string[]>;
}
