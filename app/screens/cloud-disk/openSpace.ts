import { navigate } from '../../navigation/NavigationService';
import type { CloudDiskItem, CloudDiskScreenType } from '../../services/cloud-disk/cloudDisk';

export interface SpaceParams {
  type: CloudDiskScreenType;
  /** A folder of one's own space to begin with. */
  item?: CloudDiskItem;
  /** The one shared item to show. */
  id?: string;
}

/** A list that is open already takes up the new parameters: what it was opened for before must not stay among them. */
export const openSpace = ({ type, item, id }: SpaceParams) => navigate('CloudDiskListScreen', { type, item, id });
