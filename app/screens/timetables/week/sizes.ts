import { useWindowDimensions } from 'react-native';
import { useNeedWrap } from '../../../ui/window/windowSize';

/** The slots and seven days share the window. */
export function useWeekSizes() {
  const column = useWindowDimensions().width / 8;
  return { column, slotHeight: 1.6 * column, headerHeight: column * (useNeedWrap() ? 1.5 : 1.1) };
}

/** For the calendar button in a screen's header. */
export const calendarStyle = { paddingHorizontal: 15 };
