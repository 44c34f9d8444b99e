export interface ConsultationIntention {
  stuSchool?: string;
  /** One text of `Grades`. */
  intentionGrade?: string;
  intentionSubjects?: string[];
  /** Texts of `CoachingPurposes`. */
  coachingPurposes?: string[];
}

/** A parent whom a staff member looks after. Lists and the detail fill fields of their own; the platform sends `null` for others. */
export interface ParentRecord {
  id: string;
  /** As entered by the staff, and as the parent registered. */
  name: string;
  registerName?: string;
  avatar?: string;
  phone: string;
  /** An older single number; it is sent back as it came. */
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
  /** A parent in a list who has it at all is shared. */
  sharer?: { name: string }[];
  intoTime?: string;
  lastContactTime?: string;
  lastContactSuccess?: boolean;
}

export interface ParentDetail {
  family: ParentRecord;
  /** Missing where nobody looks after the parent. */
  owner?: { id: string; name: string };
  /** Missing where nobody shares the parent. */
  sharer?: { id: string; name: string }[] | null;
}
