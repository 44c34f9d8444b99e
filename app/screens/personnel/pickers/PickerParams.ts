import type { Named } from '../api';

export interface PickerParams {
  /** Gets what is ticked when the picker is confirmed. */
  callBack: (entries: Named[]) => void;
  /** Ids that are ticked at the start. */
  initalValue?: string[];
  /** The organisation whose departments are offered, otherwise the one whose staff is managed. */
  orgId?: string;
}
