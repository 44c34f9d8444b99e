import { lockAsync, OrientationLock } from 'expo-screen-orientation';

export const lockToPortrait = () => void lockAsync(OrientationLock.PORTRAIT_UP);

export const lockToLandscape = () => void lockAsync(OrientationLock.LANDSCAPE);

export const canTurn = true;
