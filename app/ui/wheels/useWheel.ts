import type { PickerActions } from '@ant-design/react-native/lib/picker/Picker';
import { useCallback, useEffect, useRef, useState } from 'react';
import { stopWheels } from '../../native/turningWheels';
import { useDismissal } from '../dialogs/backKey';
import { unlessSecondTap } from '../touch/lastTouch';

const okButtonProps = { onPressIn: stopWheels };

/** Its last rows would lie below an iPhone's bar. */
const styles = { container: { paddingBottom: FooterHeight } };

/**
 * Opens one of the kit's wheels from a row; pass `wheel` to it as props. A wheel closes the keyboard when it is mounted, so it is mounted
 * only at the first tap.
 */
export function useWheel() {
  const ref = useRef<PickerActions>(null);
  const [isOpen, setOpen] = useState(false);
  const [isMounted, setMounted] = useState(false);
  useEffect(() => {
    if (isMounted) ref.current?.open();
  }, [isMounted]);
  const open = useCallback(() => (ref.current ? ref.current.open() : setMounted(true)), []);
  useDismissal(() => ref.current?.close(), isOpen);
  const onVisibleChange = (isVisible: boolean) => (isVisible ? setOpen(true) : unlessSecondTap(() => setOpen(false))());
  return { wheel: { ref, visible: isOpen, onVisibleChange, okButtonProps, styles }, isMounted, open };
}
