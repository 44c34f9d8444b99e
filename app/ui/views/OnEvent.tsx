import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { onAppEvent, type AppEvents } from '../../services/appEvents';
import { OnFocus } from './OnFocus';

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

interface OnEventInFrontProps<Name extends keyof AppEvents> {
  name: Name;
  /** Whether the event concerns this screen; otherwise each does. */
  when?: (...said: AppEvents[Name]) => boolean;
  run: () => unknown;
}

/**
 * The same for events that make a screen load anew. Below other screens it waits until it is back in front: those may
 * speak for another organisation.
 */
export function OnEventInFront<Name extends keyof AppEvents>({ name, when, run }: OnEventInFrontProps<Name>) {
  const navigation = useNavigation();
  const isMissed = useRef(false);
  const hear = (...said: AppEvents[Name]) => {
    if (when && !when(...said)) return;
    if (navigation.isFocused()) run();
    else isMissed.current = true;
  };
  const catchUp = useCallback(() => {
    if (isMissed.current) run();
    isMissed.current = false;
  }, [run]);
  return (
    <>
      <OnEvent name={name} run={hear} />
      <OnFocus run={catchUp} />
    </>
  );
}
