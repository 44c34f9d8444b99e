import { randomUUID } from 'node:crypto';
import type { Socket } from 'socket.io';
import { SignInType } from '../../../app/services/timetables/RollCall';
import type { Channel } from '../../channels';
import { perWorld } from '../../world';
import type { Call, Endpoints } from '../endpoint';
import { ownLesson, requireState } from './access';
import { recognise } from './faces';
import { OPEN, signIn } from './rollCall';

/** The phones that sign in a lesson by face, by the id that each connection got. */
export const attendanceClients = perWorld(() => new Map<string, Socket>());

export const attendanceChannel: Channel = (socket, { world, user }) => {
  if (!user) return socket.disconnect(true);
  const clientId = randomUUID();
  attendanceClients(world).set(clientId, socket);
  socket.on('SIGN_STATUS', () => socket.emit('SIGN_STATUS', { clientId, info: null }));
  socket.on('disconnect', () => attendanceClients(world).delete(clientId));
};

const WORK = 300;

/** The picture is looked at only after the answer. The result arrives on the channel of the phone that has sent it. */
export const faceSignIn: Endpoints = {
  'PUT api/course/students/sign-in-by-face/batch-async'(call: Call<{ scheduleId: string; faceUrl: string; clientId?: string }>) {
    const { scheduleId, faceUrl, clientId = '' } = call.body;
    const lesson = ownLesson(call, scheduleId);
    requireState(lesson, ...OPEN);
    const found = recognise(
      call,
      lesson.children.map(({ studentId }) => studentId),
      faceUrl,
    );
    setTimeout(() => {
      const successNum = signIn(call, lesson, found, { type: SignInType.byFace, faceUrl });
      const client = attendanceClients(call.world).get(clientId);
      if (successNum) client?.emit('SIGN_SUCCESSFULLY', { clientId, info: { data: { successNum } } });
      else client?.emit('SIGN_STATUS', { clientId, info: { message: '没有识别到待签到的学员' } });
    }, WORK).unref();
  },
};
