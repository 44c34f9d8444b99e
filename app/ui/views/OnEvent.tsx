import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { onAppEvent, type AppEvents } from '../../services/appEvents';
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

/**
 * For events after which a screen loads again. If other screens lie above, it waits until the screen is back in front: until then requests
 * may go out for another organisation.
 */
export function OnEventInFront({ name, run }: { name: keyof AppEvents; run: () => unknown }) {
  const navigation = useNavigation();
  const isMissed = useRef(false);
  const hear = () => {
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
