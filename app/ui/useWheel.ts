import type { PickerActions } from '@ant-design/react-native/lib/picker/Picker';
import { useCallback, useEffect, useRef, useState } from 'react';
import { stopWheels } from '../native/turningWheels';
import { useBackKey } from './backKey';
import { screens } from './screens';

const okButtonProps = { onPressIn: stopWheels };

/**
 * Opens one of the kit's wheels from a row; pass `wheel` to it as props. A wheel closes the keyboard when it is mounted, so it is mounted
 * only at the first tap.
 */
export function useWheel() {
  const ref = useRef<PickerActions>(null);
  const [isOpen, onVisibleChange] = useState(false);
  const [isMounted, setMounted] = useState(false);
  useEffect(() => {
    if (isMounted) ref.current?.open();
  }, [isMounted]);
  const open = useCallback(() => (ref.current ? ref.current.open() : setMounted(true)), []);
  useBackKey(() => ref.current?.close(), isOpen);
  // A notice can open another screen below the wheel, which would still act for this one.
  useEffect(() => (isOpen ? screens.screenInFront().onLeave(() => ref.current?.close()) : undefined), [isOpen]);
  return { wheel: { ref, onVisibleChange, okButtonProps }, isMounted, open };
}
