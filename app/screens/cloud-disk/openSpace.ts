import { currentRoute, navigate } from '../../navigation/NavigationService';
import { CloudDiskScreenType, type CloudDiskItem } from '../../services/cloud-disk/cloudDisk';

export interface SpaceParams {
  type: CloudDiskScreenType;
  /** A folder of one's own space to begin with. */
  item?: CloudDiskItem;
  /** The one shared item to show. */
  id?: string;
}

/** A list that is open already takes up the new parameters: what it was opened for before must not stay among them. */
export const openSpace = ({ type, item, id }: SpaceParams) => navigate('CloudDiskListScreen', { type, item, id });

/** To the shared space, where it does not lie in front already: another organisation that a notice led to would be left. */
export function showSharedSpace() {
  const { routeName, params } = currentRoute() ?? {};
  const isThere = routeName === 'CloudDiskListScreen' && (params as SpaceParams).type === CloudDiskScreenType.Share;
  if (!isThere) openSpace({ type: CloudDiskScreenType.Share });
}
