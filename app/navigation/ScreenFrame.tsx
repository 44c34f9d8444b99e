import { createContext, useContext, useEffect, useMemo, type ReactElement, type ReactNode } from 'react';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { FocusStatusBar } from '../ui/views/FocusStatusBar';
import { ErrorBoundary } from './ErrorBoundary';
import { FailedScreen } from './FailedScreen';
import { tableOptions } from './stackOptions';
import type { RouteEntry, ScreenProps } from './routeTypes';

const FrameContext = createContext<((options: StackNavigationOptions) => void) | undefined>(undefined);

function ScreenFrame({ entry, children, ...props }: ScreenProps & { entry: RouteEntry; children: ReactNode }) {
  const setHeader = useMemo(
    () => (options: StackNavigationOptions) => props.navigation.setOptions({ ...options, ...tableOptions(entry, props) }),
    // The table's options depend on the route's parameters alone.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [entry, props.navigation, props.route.params],
  );
  return (
    <FrameContext.Provider value={setHeader}>
      {/* A screen with a status bar of its own sets it right after this. */}
      <FocusStatusBar />
      <ErrorBoundary name={props.route.name} fallback={(retry) => <FailedScreen onRetry={retry} />}>
        {children}
      </ErrorBoundary>
    </FrameContext.Provider>
  );
}

interface LayoutProps {
  children: ReactElement;
  navigation: unknown;
  route: ScreenProps['route'];
}

/** What every navigator puts around the screen of a route. */
export const frameOf = (entry: RouteEntry) =>
  function ScreenLayout({ children, navigation, route }: LayoutProps) {
    return (
      <ScreenFrame entry={entry} navigation={navigation as ScreenProps['navigation']} route={route}>
        {children}
      </ScreenFrame>
    );
  };

/** Header options that follow what the screen shows. Like its fixed ones they give way to the route table. */
export function Header(options: StackNavigationOptions) {
  const setHeader = useContext(FrameContext);
  useEffect(() => setHeader?.(options));
  return null;
}
