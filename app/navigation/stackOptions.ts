import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { createElement } from 'react';
import { HEADER_HEIGHT, theme } from '../ui/theme';
import type { RouteEntry, ScreenProps, TableHeader } from './routeTypes';
import { ScreenHeader } from './ScreenHeader';

const flatHeader = (backgroundColor: string) => ({
  backgroundColor,
  borderBottomWidth: 0,
  elevation: 0,
  shadowOpacity: 0,
  ...(android && { height: HEADER_HEIGHT }),
});

/** Shared by every stack: a flat white header with a centred title, and screens that slide in from the right. */
export const defaultStackConfig: StackNavigationOptions = {
  header: (props) => createElement(ScreenHeader, props),
  // iPhones draw one header for the whole stack. The platform would choose another mode for a header of our own.
  headerMode: ios ? 'float' : 'screen',
  headerStyle: flatHeader(theme.color_text_base_inverse),
  headerTintColor: theme.color_text_base,
  headerTitleStyle: { fontWeight: 'bold' },
  headerTitleAllowFontScaling: false,
  headerTitleAlign: 'center',
  headerTitleContainerStyle: { paddingHorizontal: 12 },
  headerBackButtonDisplayMode: 'minimal',
  headerBackAccessibilityLabel: '返回',
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
  cardStyle: { flex: 1, backgroundColor: theme.fill_body },
  gestureDirection: 'horizontal',
};

/** A header in the brand colour or another dark one. Without a title the screen sets its own. */
export const brandHeader = (title?: string, color: string = theme.brand_primary): StackNavigationOptions => ({
  ...(title !== undefined && { title }),
  headerStyle: flatHeader(color),
  headerTintColor: theme.color_text_base_inverse,
});

/** The title that the screen is opened with, or else this one. */
export const titled =
  (otherwise: string) =>
  ({ route }: ScreenProps) => ({ title: route.params?.title ?? otherwise });

const resolve = <Options extends object>(options: Options | ((props: ScreenProps) => Options) | undefined, props: ScreenProps) =>
  typeof options === 'function' ? options(props) : options;

/** The header options in the route table. A null title is left to the screen. */
export function tableOptions(entry: RouteEntry, props: ScreenProps): StackNavigationOptions {
  const { title, ...rest } = resolve<TableHeader>(entry.header, props) ?? {};
  return title === undefined || title === null ? rest : { ...rest, title };
}

/**
 * The header options of a route. The stack reads those of all its screens at once, so an error is only thrown when the screen's own header
 * is drawn.
 */
export function screenOptions(entry: RouteEntry, props: ScreenProps): StackNavigationOptions {
  try {
    return { ...resolve<StackNavigationOptions>(entry.load().options, props), ...tableOptions(entry, props) };
  } catch (error) {
    const fail = () => {
      throw error;
    };
    return { title: '', headerTitle: fail };
  }
}
