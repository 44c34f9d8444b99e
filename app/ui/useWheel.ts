import type { PickerActions } from '@ant-design/react-native/lib/picker/Picker';
import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * For a row that opens one of the kit's wheels. A wheel closes the keyboard as soon as it is mounted, also while somebody types
 * in another row: it is mounted at the first tap.
 */
export function useWheel() {
  const wheel = useRef<PickerActions>(null);
  const [isMounted, setMounted] = useState(false);
  useEffect(() => {
    if (isMounted) wheel.current?.open();
  }, [isMounted]);
  const open = useCallback(() => (wheel.current ? wheel.current.open() : setMounted(true)), []);
  return { wheel, isMounted, open };
}
