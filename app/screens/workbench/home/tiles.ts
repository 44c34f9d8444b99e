export interface Tile {
  /** Address of the picture. */
  icon?: string;
  text: string;
  /** The id of the function or form that it opens. */
  id: string;
  badge?: number;
}

export interface FunctionGroup {
  name: string;
  children: Tile[];
}

/** The group of the forms that the user may fill in at any time. */
export const FORMS_TITLE = 'OA表单';
