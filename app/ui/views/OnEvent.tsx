import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { type AppEvents, onAppEvent } from '../../services/notices/appEvents';
import { OnFocus } from './OnFocus';

interface OnEventProps<Name extends keyof AppEvents> {
  name: Name;
  run: (...said: AppEvents[Name]) => unknown;
}

/** Calls `run` at each event of this name, as long as it is mounted. */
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
 * For events after which a screen loads again. If other screens lie above, it waits until the screen is back in front: until then requests
 * may go out for another organisation.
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
