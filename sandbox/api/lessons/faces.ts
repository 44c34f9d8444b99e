import { randomUUID } from 'node:crypto';
import type { FaceStudent } from '../../../app/screens/lessons/faces/api';
import { StuSignedType } from '../../../app/services/students/StudentRecord';
import { keyOf, storage } from '../../objectStorage';
import { drawFaces, facesIn } from '../../school/lessons/portraits';
import { perWorld } from '../../world';
import { type Call, type Endpoints, pageOf, type Place, Refused } from '../endpoint';
import { studentOf, studentsOf, toStudentRecord } from '../students/studentRights';

const FOLDER = '/face-collect/';

interface CollectedFace {
  /** The name under which the object storage keeps the photo. */
  key: string;
  token: string;
  /** Whose face it is, which need not be the student's. */
  face: string;
}

/** Drawn when somebody opens it: for thousands of children at once that would take seconds. */
function portraitOf(id: string) {
  let picture: Buffer | undefined;
  return {
    type: 'image/png',
    isPrivate: true,
    get content() {
      return (picture ??= drawFaces([id]));
    },
  };
}

/** The photos of children by student id. One in three has none yet. */
export const collectedFaces = perWorld((world) => {
  const { files } = storage(world);
  const faces = new Map<string, CollectedFace>();
  world.school.students
    .filter(({ signedStatus }) => signedStatus !== StuSignedType.unContract)
    .forEach(({ id }, index) => {
      if (index % 3 === 2) return;
      const key = `seed${FOLDER}${id}.png`;
      files.set(key, portraitOf(id));
      faces.set(id, { key, token: `face-${id}`, face: id });
    });
  return faces;
});

export function faceAddress({ world, origin }: Call, studentId: string) {
  const face = collectedFaces(world).get(studentId);
  return face && `${origin}/files/${face.key}`;
}

/** What somebody has just uploaded. */
function facesAt({ world }: Pick<Call, 'world'>, address: string) {
  const file = /^https?:/.test(address) ? storage(world).files.get(keyOf(address)) : undefined;
  if (!file) throw new Refused('照片不存在，请重新拍摄');
  return facesIn(file.content);
}

/** Which of these children a picture shows. */
export function recognise(call: Pick<Call, 'world'>, studentIds: string[], address: string) {
  const shown = new Set(facesAt(call, address));
  const known = collectedFaces(call.world);
  return studentIds.filter((id) => shown.has(known.get(id)?.face ?? ''));
}

/** Opens a child's photo only for people who may see the child. */
export function checkFaceReader(call: Call, key: string) {
  if (!key.includes(FOLDER)) return;
  const [studentId] = [...collectedFaces(call.world)].find(([, face]) => face.key === key) ?? [];
  const isTaught = call.world.school.timetable.lessons.some(
    ({ teacherId, children }) => teacherId === call.user.userId && children.some((child) => child.studentId === studentId),
  );
  if (!studentId || (!isTaught && !studentsOf(call).has(studentId))) throw new Refused('没有权限查看该照片');
}

/** Photos by which children are signed in. */
export const faces: Endpoints = {
  'GET api/face-collect/org/students'(call: Call<unknown, { signedStatus: StuSignedType; multiNameLike?: string } & Place>) {
    const { signedStatus, multiNameLike: text = '' } = call.query;
    const rows = [...studentsOf(call).values()].filter(
      (student) => student.signedStatus === Number(signedStatus) && (student.name.includes(text) || student.school.includes(text)),
    );
    const { total, data } = pageOf(rows, call.query);
    return {
      total,
      data: data.map((student): FaceStudent => {
        const { id, sn, name, gender, owner: ownerName, grade, school, signedAt } = toStudentRecord(call, student);
        return {
          ...{ id, sn, name, gender, ownerName, grade, school, signedAt },
          faceUrl: faceAddress(call, id),
          faceToken: collectedFaces(call.world).get(id)?.token,
        };
      }),
    };
  },

  'PUT api/face-collect/student-face/collect-sync'(call: Call<{ pubStudentId: string; studentFaceUrl: string }>) {
    const { pubStudentId, studentFaceUrl } = call.body;
    const { id } = studentOf(call, pubStudentId);
    const [face, ...others] = facesAt(call, studentFaceUrl);
    if (others.length) throw new Refused('照片中有多张人脸，请重新拍摄');
    const token = randomUUID();
    collectedFaces(call.world).set(id, { key: keyOf(studentFaceUrl), token, face });
    return { faceToken: token };
  },

  'PUT api/face-collect/student-face/confirm-sync'(call: Call<{ pubStudentId: string; studentFaceToken: string; url: string }>) {
    const { pubStudentId, studentFaceToken, url } = call.body;
    const { id } = studentOf(call, pubStudentId);
    const known = collectedFaces(call.world).get(id);
    if (known?.token !== studentFaceToken) throw new Refused('照片已更新，请刷新后重试');
    if (!facesAt(call, url).includes(known.face)) throw new Refused('人脸不匹配');
  },
};
