export enum CertificateStatus {
  CERTIFICATE_NOT_COMPLETED = 1,
  CERTIFICATE_COMPLETED = 2,
}

export enum CertificateSource {
  FROM_TASK = 1,
  FROM_HR = 2,
}

/** A certificate of a level, with every way to get it. */
export interface LevelCertificate {
  certificateName: string;
  badge: string;
  certificateSources?: {
    status: CertificateStatus;
    certificateSource: CertificateSource;
    certificateSourceName: string;
  }[];
}

export interface RoleLevel {
  id: string;
  name: string;
  /** The user has come so far. */
  selected: boolean;
  certificates?: LevelCertificate[];
}

/** The certificates that the user holds in one role. */
export interface RoleHonours {
  roleName: string;
  userWorkCertificateDtos?: { badge: string; name: string }[];
}
