import type { FormSubmission } from '../approvals/FormApi';
import { apiClient } from '../http/HttpClient';
import { pagedPost } from '../http/pagedCalls';
import type { StudentRecord } from '../students/StudentRecord';
import type { VisitNarrowing } from './VisitManageApi';
import type { MyVisitRecord } from './VisitRecord';

/** A filled-in consultation plan, as the form hands it back. */
export type ConsultPlanApply = FormSubmission;

/** How parents come to visit. */
export interface VisitChannel {
  id: string;
  name: string;
}

export interface VisitParent {
  id: string;
  name: string;
  phone: string;
  avatar?: string;
}

export interface MyVisitListFilter extends VisitNarrowing {
  startDateTime: Date | string;
  endDateTime: Date | string;
}

interface AppointmentDetails {
  configVisitChannelId: string;
  escortType: number;
  visitingPurpose: number;
  visitingPurposeRecord?: string;
  inviteDateTime: Date | string;
  stuId?: string;
}

export interface NewAppointment extends AppointmentDetails {
  pubFamilyId: string;
  apply?: ConsultPlanApply;
  routeId?: string;
}

export interface ChangedAppointment extends AppointmentDetails {
  id: string;
  stuName?: string;
  stuGender?: 0 | 1;
  stuGrade?: string;
  stuSchool?: string;
}

const named = (name?: string) => (name ? { name } : {});

/** The appointments that the user has made for parents. */
export class MyVisitApi {
  static getChannels = (name?: string) => apiClient.getList<VisitChannel>('config/visit-channel/visible', { params: named(name) });

  static getMyVisitList = pagedPost<MyVisitRecord, MyVisitListFilter>('visit/my-visit/list');

  static updateVisitConsultPlan = (id: string, apply: ConsultPlanApply, routeId: string) =>
    apiClient.post('visit/my-visit/approve', { id, apply, routeId });

  /** All parents whom the user may invite. */
  static getVisitParantList = (namePhone?: string) =>
    apiClient.getPage<VisitParent>('family/person/list', { params: namePhone ? { namePhone } : {} });

  static getStuOfParent = (id: string, name?: string) =>
    apiClient.getPage<StudentRecord>('family/person/stu', { params: { id, ...named(name) } });

  static updateMyVisit = (appointment: ChangedAppointment) => apiClient.put('visit/my-visit', appointment);

  static failMyVisit = (id: string) => apiClient.post('visit/my-visit/absent', { id });

  static addMyVisit = (appointment: NewAppointment) => apiClient.post('visit/my-visit', appointment);

  static deleteVisit = (id: string) => apiClient.delete('visit/my-visit', { params: { id } });
}
