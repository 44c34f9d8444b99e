import { CloudDiskApi, type FileFilter } from '../api';
import { HostStore } from '../operations/HostStore';

/** Finds folders and files by their names, wherever they lie. */
export class CloudDiskSearchStore extends HostStore {
  protected readonly fetch = CloudDiskApi.SearchFile;

  protected request(): FileFilter {
    return { name: this.searchString };
  }
}
