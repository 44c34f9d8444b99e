import { useEffect, useEffectEvent } from 'react';
import { onAppEvent, type AppEvents } from '../../services/appEvents';

interface OnEventProps<Name extends keyof AppEvents> {
  name: Name;
  run: (...said: AppEvents[Name]) => unknown;
}

/** Runs at each such event while it is mounted. */
export function OnEvent<Name extends keyof AppEvents>({ name, run }: OnEventProps<Name>) {
  const hear = useEffectEvent(run);
  useEffect(() => onAppEvent(name, (...said) => hear(...said)), [name]);
  return null;
}
