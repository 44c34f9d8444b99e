import { inStep } from '../timetables';
import { faceSignIn } from './attendanceChannel';
import { day } from './day';
import { exceptions } from './exceptions';
import { faces } from './faces';
import { handouts } from './handouts';
import { library } from './library';
import { rollCall } from './rollCall';

/** Lessons take hours from the period cards, and free those that were planned. */
export const lessons = [...[day, exceptions, rollCall].map(inStep), faceSignIn, faces, handouts, library];
