/** A student's state, sent as `signedStatus`. */
export enum StuSignedType {
  unContract = 1,
  contract,
  graduate,
}

export interface StudentTag {
  id: string;
  /** The tag group that it belongs to. */
  parentTagId: string;
  name: string;
  /** JSON text of {color, backgroundColor}. */
  style: string;
}

/** The tags of a parent or a student. */
export interface Tags {
  tags?: StudentTag[];
  remarkTags?: string[];
}

/** Which duties the signed-in user has towards a student. */
export interface Duty {
  familyOwner: boolean;
  studentOwner: boolean;
  groupOwner: boolean;
  teacher: boolean;
}

/** A student; each endpoint fills the fields that its screens show. */
export interface StudentRecord {
  id: string;
  sn: string;
  name: string;
  /** 0 a girl, 1 a boy. */
  gender: 0 | 1;
  /** The grade's label, not its id. */
  grade: string;
  school?: string;
  address?: string;
  avatar?: string;
  /** Name of the staff member who is responsible. */
  owner?: string;
  /** Like `owner`, in some lists of students to choose from. */
  ownerName?: string;
  /** Like `owner`, in the lists of the student library. */
  studentOwner?: { name: string };
  signedStatus: StuSignedType;
  signedAt?: string;
  classEndingAt?: string;
  createdAt?: string;
  tags?: StudentTag[];
  remarkTags?: string[];
  /** The family has been contacted this week. */
  isContacts?: boolean;
  parentName?: string;
  parentContact?: string;
  duty?: Duty;
}

export interface FamilyContact {
  name: string;
  phone: string;
  backPhones?: string[];
  address?: string;
  workName?: string;
  position?: string;
  edu?: string;
  degree?: string;
}

/** Another contact person of a student. */
export interface OtherContact {
  id: string;
  name: string;
  phone: string;
}

export interface StudentContacts {
  contacts?: FamilyContact[];
  otherContacts?: OtherContact[];
}

export interface DutyRole {
  /** The signed-in user is one of them. */
  highLight: boolean;
  users?: { name: string; avatar?: string }[];
}

/** Everybody who has a duty towards a student. */
export interface DutyTeam {
  familyOwner?: DutyRole;
  studentOwner?: DutyRole;
  groupOwner?: DutyRole;
  teachers?: DutyRole;
}
