import type { Region } from '../contacts/AddressBookApi';
import type { ContactSelectorOwnerType, PersonResourceType } from '../contacts/personKinds';
import { apiClient } from '../http/HttpClient';
import { pagedGet, pagedPost } from '../http/pagedCalls';

export interface StaffUser {
  userId: string;
  name: string;
  avatar: string;
  /** 0 not yet on the job, 1 on the job. */
  status: 0 | 1;
}

export interface StaffDetail extends StaffUser {
  phone: string;
  /** Undefined for people who haven't started work yet. */
  entryTime?: string;
}

/** The staff of one department. A person can belong to several. */
export interface StaffGroup {
  id: string;
  dep: string;
  count?: number;
  users?: StaffUser[];
}

export interface ResourcePerson {
  id: string;
  name: string;
  avatar: string;
  phone: string;
}

export interface TagGroup {
  id: string;
  name: string;
  isMultiple: boolean;
  /** JSON text of {color, backgroundColor}. */
  style: string;
  tags?: { id: string; name: string }[];
}

export interface InfoSource {
  id: string;
  name: string;
}

/** A parent as entered by hand. */
export interface InfoEntry {
  name: string;
  phone: string;
  infoFrom: string;
  address?: string;
  parentTags?: string[];
  stuTags?: string[];
  owner?: string;
  sharer?: string[];
  workName?: string;
  backPhones?: { name: string; phone: string }[];
  coachingPurposes?: string[];
  intentionSubjects?: string[];
  stuSchool?: string;
  intentionGrade?: string;
}

/** A parent in the lists of the information library. */
export interface InfoPubRecord {
  id: string;
  name: { name: string; avatar: string };
  owner?: { name: string };
  intoTime: string;
  allocationTime?: string;
  signedStatus: 0 | 1;
}

export interface InfoListFilter {
  orders?: string;
  /** Chosen tag ids by tag group. */
  signs?: Record<string, string[]>;
  /** Finds parents who have no tag of these groups. */
  noTags?: string[];
  signedStatus?: 0 | 1;
  search?: { name?: string; owner?: string; phone?: string };
}

export interface InfoChangeRecord {
  createdAt: string;
  action: string;
  count?: number;
  name: string;
}

export interface InfoChangeFilter {
  name?: string;
  startDate?: Date | string;
  endDate?: Date | string;
  actions?: string[];
}

const STUDENT_TAGS = 1;
const PARENT_TAGS = 2;

/** True for filters, which offer all tag groups. Forms offer only those still in use. */
const getTags = (type: number, existing?: boolean) =>
  apiClient.getList<TagGroup>(`/config/tag-group/${existing ? 'all-existing' : 'all-visible'}`, { params: { type } });

const pagedList = pagedPost<InfoPubRecord, InfoListFilter>;

const offsetList = (path: string) => (filter: InfoListFilter, offset: number, size: number) =>
  apiClient.postPage<InfoPubRecord>(path, { ...filter, offset, size });

/** Staff lookups, and the institution's library of parents and leads. */
export const InfoLibApi = {
  getParentTags: (existing?: boolean) => getTags(PARENT_TAGS, existing),

  getStuTags: (existing?: boolean) => getTags(STUDENT_TAGS, existing),

  /** Returns the address of the page on which parents enter themselves. */
  scanCode: (parentTags: string[], infoFrom: string, owner?: string, sharers?: string[]) =>
    apiClient.post<string>('/family/scancode', { parentTags, infoFrom, owner, sharers }),

  userList: () => apiClient.getList<StaffGroup>('/user/list'),

  companyUserList: () => apiClient.getList<StaffGroup>('user/tenant/tree'),

  ownerList: (target: ContactSelectorOwnerType) => apiClient.getList<StaffGroup>('/user/list-owner/app', { params: { target } }),

  infoInput: (record: InfoEntry) => apiClient.post('family/add', record),

  getInfoSource: () => apiClient.getList<InfoSource>('config/source-info/all-visible'),

  parentInfoChangeRecordList: pagedPost<InfoChangeRecord, InfoChangeFilter>('parent-info/change-record/list'),

  allocatedList: (
    page: number,
    size: number,
    orders?: string,
    search?: InfoListFilter['search'],
    signs?: InfoListFilter['signs'],
    signedStatus?: 0 | 1,
  ) => InfoLibApi.pagedAlloactedlist({ orders, search, signs, signedStatus }, page, size),

  pagedUnallotedList: pagedList('parent-info/list/unallocated'),

  offsetUnallotedList: offsetList('parent-info/list/unallocated/offset'),

  pagedAlloactedlist: pagedList('parent-info/list/allocated'),

  offsetAllocatedList: offsetList('parent-info/list/allocated/offset'),

  unallocatedList: (
    page: number,
    size: number,
    orders?: string,
    search?: InfoListFilter['search'],
    signs?: InfoListFilter['signs'],
    signedStatus?: 0 | 1,
  ) => InfoLibApi.pagedUnallotedList({ orders, search, signs, signedStatus }, page, size),

  allocParentInfo: (families: string[], owner: string) => apiClient.post('parent-info/alloc', { families, owner }),

  transferParentInfo: (families: string[], owner: string) => apiClient.post('parent-info/transfer', { families, owner }),

  getAddress: () => apiClient.getList<Region>('/pub/common/const', { params: { constKey: 'area' } }),

  getUser: (userId: string) => apiClient.getRecord<StaffDetail>('user', { params: { userId } }),

  getResource: pagedGet<ResourcePerson, { type: PersonResourceType; name?: string }>('resource'),
};
