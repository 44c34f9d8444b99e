import type { CloudDiskItem } from '../../../services/cloud-disk/cloudDisk';
import { apiHzClient } from '../../../services/http/HttpClient';
import { pagedPost } from '../../../services/http/pagedCalls';
import type { PageReply } from '../../../services/http/pageReply';

/** A file of the cloud disk that belongs to a library item. */
export type LectureFile = CloudDiskItem;

export interface LibraryItem {
  /** The approved form that describes it. */
  flowFormInstId: string;
  templateId: string;
  /** Missing until somebody has asked for them. */
  lectures?: LectureFile[];
  uploadTime: string;
  uploadName: string;
  name: string;
  grade?: string;
  subject?: string;
  textbookVersion?: string;
  /** From 0 to 3; 0 may be missing. */
  applyDegree?: number;
  applyYear?: number;
}

export type LibraryPage = PageReply<LibraryItem>;

interface LibraryFilter {
  /** 0 for texts, 1 for videos. */
  dataType: number;
  applyYear?: number;
  /** The label of the grade, in spite of its name. */
  gradeId?: string;
}

export interface LibraryListParams extends LibraryFilter {
  orderByColumn?: 'browse_num' | 'downloads_num';
  orgId?: string[];
  applyDegree?: string;
}

export interface PersonalLibraryParams extends LibraryFilter {
  approvalStatus?: string;
  applyDegree?: number;
}

export class LibraryApi {
  static LibraryGetList = pagedPost<LibraryItem, LibraryListParams>('database/list', apiHzClient);

  /** Its `body` is the text of the form. */
  static LibraryGetDetails = ({ flowFormInstId, templateId }: LibraryItem) =>
    apiHzClient.postRecord<{ approvedDetailDto: { body: string } }>('database/details', { formId: flowFormInstId, id: templateId });
}

export class PersonalLibraryApi {
  static getUserList = pagedPost<LibraryItem, PersonalLibraryParams>('database/user-list', apiHzClient);
}
