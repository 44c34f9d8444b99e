import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { ErrorBoundary } from './ErrorBoundary';

/** Without a title the navigator would show the route's name. */
function draw({ options, ...props }: StackHeaderProps) {
  return <Header {...props} options={{ ...options, title: typeof options.title === 'string' ? options.title : '' }} />;
}

/** What is left when a title or a button cannot be drawn still leads back. */
function drawBare(props: StackHeaderProps) {
  const { headerTitle, headerLeft, headerRight, headerBackground, ...options } = props.options;
  return draw({ ...props, options });
}

export const ScreenHeader = (props: StackHeaderProps) => (
  <ErrorBoundary name={props.route.name} subject={props.options} fallback={() => drawBare(props)}>
    {draw(props)}
  </ErrorBoundary>
);
