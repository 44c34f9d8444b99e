import { CertificateSource, CertificateStatus, type RoleHonours, type RoleLevel } from '../../../app/services/tasks/Certificate';
import { organisationsOf } from '../../school/membership';
import { type Certificate, certificates, LEVELS } from '../../school/tasks/certificates';
import { rolesOf } from '../../school/tasks/roles';
import type { Call, Endpoints } from '../endpoint';
import { badges } from './badges';

/** Every way to a certificate, and whether the caller has gone it. */
function sourcesOf({ world, user }: Call, { name, roleId, grants = [] }: Certificate) {
  const statusOf = (isDone: boolean) => (isDone ? CertificateStatus.CERTIFICATE_COMPLETED : CertificateStatus.CERTIFICATE_NOT_COMPLETED);
  const tasks = world.school.growth.tasks.filter(
    (task) => task.userId === user.userId && task.roleId === roleId && task.certificates.includes(name),
  );
  return [
    ...tasks.map((task) => ({
      status: statusOf(!!task.completedAt),
      certificateSource: CertificateSource.FROM_TASK,
      certificateSourceName: `“${task.name}”任务`,
    })),
    ...grants.map((grant) => ({
      status: statusOf(grant.to.includes(user.userId)),
      certificateSource: CertificateSource.FROM_HR,
      certificateSourceName: grant.name,
    })),
  ];
}

const holds = (call: Call, certificate: Certificate) =>
  sourcesOf(call, certificate).some(({ status }) => status === CertificateStatus.CERTIFICATE_COMPLETED);

function ownRoles({ world, user, orgId }: Call) {
  const org = organisationsOf(world.school, user.userId).find(({ id }) => id === orgId);
  return org ? rolesOf(world.school, user.userId, org) : [];
}

export const certificateCalls: Endpoints = {
  'GET api/user-work-certificate/role/user-honors'(call: Call<unknown, { roleId?: string }>): RoleLevel[] {
    const role = ownRoles(call).find(({ id }) => id === call.query.roleId);
    const { addressOf } = badges(call.world);
    const own = certificates.filter(({ roleId }) => roleId === role?.id);
    if (!role || !own.length) return [];
    return Array.from({ length: LEVELS }, (_, index) => ({
      id: `${role.id}-${index + 1}`,
      name: `${index + 1}级`,
      selected: index < (role.level ?? 1),
      certificates: own
        .filter(({ level }) => level === index + 1)
        .map((certificate) => ({
          certificateName: certificate.name,
          badge: addressOf(call.origin, certificate.badge),
          certificateSources: sourcesOf(call, certificate),
        })),
    }));
  },

  /** An empty list for somebody who holds no certificate yet. */
  'GET api/user-work-certificate/my-honors'(call): RoleHonours[] {
    const { addressOf } = badges(call.world);
    const honours = ownRoles(call).map(({ id, name }) => ({
      roleName: name,
      userWorkCertificateDtos: certificates
        .filter((certificate) => certificate.roleId === id && holds(call, certificate))
        .map((certificate) => ({ name: certificate.name, badge: addressOf(call.origin, certificate.badge) })),
    }));
    return honours.some(({ userWorkCertificateDtos }) => userWorkCertificateDtos.length) ? honours : [];
  },
};
