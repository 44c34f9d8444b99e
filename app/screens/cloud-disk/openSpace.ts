import { currentRoute, navigate, openAbove } from '../../navigation/NavigationService';
import { type CloudDiskItem, CloudDiskScreenType } from '../../services/cloud-disk/cloudDisk';

export interface SpaceParams {
  type: CloudDiskScreenType;
  /** A folder of the user's own space to begin with. */
  item?: CloudDiskItem;
  /** The one shared item to show. */
  id?: string;
}

/** All parameters are always passed: otherwise a list that is already open would keep some of its old ones. */
export const openSpace = ({ type, item, id }: SpaceParams) => navigate('CloudDiskListScreen', { type, item, id });

/**
 * Opens the shared space, unless it is already in front. Going back leads to where the user came from, such as a folder of their own.
 */
export function showSharedSpace() {
  const { routeName, params } = currentRoute() ?? {};
  const isThere = routeName === 'CloudDiskListScreen' && (params as SpaceParams).type === CloudDiskScreenType.Share;
  if (!isThere) openAbove('CloudDiskListScreen', { type: CloudDiskScreenType.Share });
}
