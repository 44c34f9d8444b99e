import { CloudDiskApi } from '../api';
import { HostStore } from '../operations/HostStore';

/** Finds folders and files by their names, wherever they lie. */
export class CloudDiskSearchStore extends HostStore {
  protected readonly fetch = CloudDiskApi.SearchFile;

  protected request() {
    return { name: this.searchString };
  }
}
