import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { createElement } from 'react';
import { HEADER_HEIGHT, theme } from '../ui/theme';
import { ScreenHeader } from './ScreenHeader';
import type { RouteEntry, ScreenProps, TableHeader } from './routeTypes';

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
  // The platform's own, which a header of ours would change.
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

/** Header in the brand colour, or in another one that white can be read on; without a title the screen gives its own. */
export const brandHeader = (title?: string, color: string = theme.brand_primary): StackNavigationOptions => ({
  ...(title !== undefined && { title }),
  headerStyle: flatHeader(color),
  headerTintColor: theme.color_text_base_inverse,
});

const resolve = <Options extends object>(options: Options | ((props: ScreenProps) => Options) | undefined, props: ScreenProps) =>
  typeof options === 'function' ? options(props) : options;

/** What the route table fixes for a route; a null title is the screen's to give. */
export function tableOptions(entry: RouteEntry, props: ScreenProps): StackNavigationOptions {
  const { title, ...rest } = resolve<TableHeader>(entry.header, props) ?? {};
  return title === undefined || title === null ? rest : { ...rest, title };
}

/** The whole stack asks for them: an error among them waits until that screen's header is drawn. */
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
