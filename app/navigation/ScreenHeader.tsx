import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { ErrorBoundary } from './ErrorBoundary';

/** What is left when a title or a button cannot be drawn still leads back. */
function bare({ options, ...props }: StackHeaderProps) {
  const { title, headerTitle, headerLeft, headerRight, headerBackground, ...look } = options;
  return <Header {...props} options={{ ...look, title: typeof title === 'string' ? title : '' }} />;
}

export const ScreenHeader = (props: StackHeaderProps) => (
  <ErrorBoundary name={props.route.name} subject={props.options} fallback={() => bare(props)}>
    <Header {...props} />
  </ErrorBoundary>
);
