import type { StackNavigationOptions } from '@react-navigation/stack';
import { createContext, type ReactElement, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { ErrorBoundary } from '../ui/views/ErrorBoundary';
import { FocusStatusBar } from '../ui/views/FocusStatusBar';
import { FailedScreen } from './FailedScreen';
import type { RouteEntry, ScreenProps } from './routeTypes';
import { tableOptions } from './stackOptions';

const FrameContext = createContext<((options: StackNavigationOptions) => void) | undefined>(undefined);

function ScreenFrame({ entry, children, ...props }: ScreenProps & { entry: RouteEntry; children: ReactNode }) {
  const setHeader = useMemo(
    () => (options: StackNavigationOptions) => props.navigation.setOptions({ ...options, ...tableOptions(entry, props) }),
    // What the route table says of the header depends only on the route's parameters.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [entry, props.navigation, props.route.params],
  );
  return (
    <FrameContext.Provider value={setHeader}>
      {/* A screen that wants another status bar sets it right after this one. */}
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

/** Wraps the screen of a route, in every navigator. */
export const frameOf = (entry: RouteEntry) =>
  function ScreenLayout({ children, navigation, route }: LayoutProps) {
    return (
      <ScreenFrame entry={entry} navigation={navigation as ScreenProps['navigation']} route={route}>
        {children}
      </ScreenFrame>
    );
  };

/** Sets header options that depend on what the screen shows. Options in the route table win over them. */
export function Header(options: StackNavigationOptions) {
  const setHeader = useContext(FrameContext);
  useEffect(() => setHeader?.(options));
  return null;
}
