import type { PickerActions } from '@ant-design/react-native/lib/picker/Picker';
import { useCallback, useEffect, useRef, useState } from 'react';
import { stopWheels } from '../native/turningWheels';
import { useBackKey } from './backKey';

const okButtonProps = { onPressIn: stopWheels };

/**
 * For a row that opens one of the kit's wheels. A wheel closes the keyboard as soon as it is mounted, also while somebody types
 * in another row: it is mounted at the first tap. `wheel` holds its properties.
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
  return { wheel: { ref, onVisibleChange, okButtonProps }, isMounted, open };
}
