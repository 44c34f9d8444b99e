import { drawFaces } from '../../school/lessons/portraits';
import type { TestAction } from '../../testActions';
import type { World } from '../../world';
import { collectedFaces } from './faces';

const asPicture = (ids: string[]) => `data:image/png;base64,${drawFaces(ids).toString('base64')}`;

const today = () => new Date().toLocaleDateString('sv-SE');

/** Lessons of today in which somebody can be recognised. */
const lessons = (world: World) =>
  world.school.timetable.lessons
    .filter(({ day, children }) => day === today() && children.some(({ studentId }) => collectedFaces(world).has(studentId)))
    .map(({ id, groupId }) => ({ label: world.school.timetable.groups.find((group) => group.id === groupId)!.name, value: id }));

/** Pictures for the face camera: save one, and choose it there. */
export const lessonsActions: TestAction[] = [
  {
    name: 'portrait',
    title: 'A child’s portrait, for the face camera',
    fields: [
      {
        name: 'student',
        label: 'Child',
        options: (world) =>
          world.school.students.filter(({ signedAt }) => signedAt).map(({ id, name, sn }) => ({ label: `${name} ${sn}`, value: id })),
      },
    ],
    button: 'Show',
    run: (_world, { student }) => asPicture([student]),
  },
  {
    name: 'class-picture',
    title: 'A picture of a whole class',
    fields: [{ name: 'lesson', label: 'Lesson of today', options: lessons }],
    button: 'Show',
    run(world, { lesson: id }) {
      const lesson = world.school.timetable.lessons.find((one) => one.id === id);
      if (!lesson) throw new Error('There is no such lesson');
      return asPicture(lesson.children.slice(0, 8).map(({ studentId }) => studentId));
    },
  },
  { name: 'stranger', title: 'A portrait of a stranger', fields: [], button: 'Show', run: () => asPicture(['stranger']) },
];
