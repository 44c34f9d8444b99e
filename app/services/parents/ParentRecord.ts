export interface ConsultationIntention {
  stuSchool?: string;
  /** One text of `Grades`. */
  intentionGrade?: string;
  intentionSubjects?: string[];
  /** Texts of `CoachingPurposes`. */
  coachingPurposes?: string[];
}

/** A parent in the care of a staff member. Lists and the detail fill different fields. */
export interface ParentRecord {
  id: string;
  /** `name` was entered by the staff, `realName` by the parent. */
  name: string;
  registerName?: string;
  avatar?: string;
  phone: string;
  /** A single number from older records. It is sent back unchanged. */
  backPhone?: string;
  backPhones?: { name: string; phone: string }[];
  address?: string;
  workName?: string;
  position?: string;
  edu?: string;
  degree?: string;
  note?: string;
  consultationIntention?: ConsultationIntention;
  owner?: { name: string };
  /** In lists it is set only for shared parents. */
  sharer?: { name: string }[];
  intoTime?: string;
  lastContactTime?: string;
  lastContactSuccess?: boolean;
}

export interface ParentDetail {
  family: ParentRecord;
  /** Undefined if nobody is responsible for the parent. */
  owner?: { id: string; name: string };
  /** Undefined if the parent isn't shared. */
  sharer?: { id: string; name: string }[];
}
