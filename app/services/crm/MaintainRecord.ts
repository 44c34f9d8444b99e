/** One act of looking after a student's family. */
export interface MaintainRecord {
  id: string;
  /** The name of its type, or "回访". */
  name: string;
  /** Whom the staff spoke with. */
  familyName: string;
  partakeUsers?: string[];
  /** Whoever entered it. */
  username: string;
  time: string | number;
  /** In seconds. */
  duration: number;
  /** The form that is attached to it. */
  formInstId?: string;
  /** The user may attach a form now. */
  canOperation?: boolean;
}
