/** What every tab of a parent's detail is given. */
export interface ParentTab {
  tabLabel: string;
  /** The parent's id. */
  id: string;
  /** For whoever only looks the parent up. */
  disableEdit?: boolean;
}
