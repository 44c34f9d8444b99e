import { currentRoute, navigate } from '../../navigation/NavigationService';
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
 * Opens the shared space, unless it is already in front. Opening it again would end the visit to another organisation that a work notice
 * led to.
 */
export function showSharedSpace() {
  const { routeName, params } = currentRoute() ?? {};
  const isThere = routeName === 'CloudDiskListScreen' && (params as SpaceParams).type === CloudDiskScreenType.Share;
  if (!isThere) openSpace({ type: CloudDiskScreenType.Share });
}
