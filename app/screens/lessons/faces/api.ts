import { apiClient } from '../../../services/http/HttpClient';
import { pagedGet } from '../../../services/http/pagedCalls';
import { CHANNEL_SERVER } from '../../../services/settings';
import type { StudentRecord, StuSignedType } from '../../../services/students/StudentRecord';

export interface FaceStudent extends Omit<StudentRecord, 'signedStatus'> {
  /** The stored address of the photo, which only a signed address opens. */
  faceUrl?: string;
  /** Tells the platform which face it shall compare with. */
  faceToken?: string;
}

export interface FaceStudentsRequest {
  signedStatus: StuSignedType;
  /** Finds students and schools. */
  multiNameLike?: string;
}

/** The photos by which children are signed in. */
export class FaceCollectApi {
  static getStuList = pagedGet<FaceStudent, FaceStudentsRequest>('face-collect/org/students');

  static addFaceToStu = (photo: { pubStudentId: string; studentFaceUrl: string }) =>
    apiClient.put<{ faceToken: string }>('/face-collect/student-face/collect-sync', photo);

  /** Refused when it is somebody else's face. */
  static addFaceCheckInfo = (photo: { pubStudentId: string; studentFaceToken?: string; url: string }) =>
    apiClient.put('/face-collect/student-face/confirm-sync', photo);

  /** The channel on which face sign-in answers. */
  static getSocketInfo = () => ({ url: `${CHANNEL_SERVER}/student-group/attendance`, path: '/v1/api/ws' });
}
