/** What every tab of a parent's detail is given. */
export interface ParentTab {
  tabLabel: string;
  /** The parent's id. */
  id: string;
  /** For people who only look the parent up. */
  disableEdit?: boolean;
}
