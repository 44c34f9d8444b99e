import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { ErrorBoundary } from './ErrorBoundary';

/** A long title takes the room of the buttons beside it, unless it is held back. */
const besideButtons = (width: number) => ({ maxWidth: width - 2 * (BUTTONS + TITLE_MARGIN), paddingHorizontal: 0 });
const BUTTONS = 80;
const TITLE_MARGIN = 16;

/** Without a title the navigator would show the route's name. */
function draw({ options, ...props }: StackHeaderProps) {
  const { title, headerRight, headerTitleContainerStyle } = options;
  const shown = {
    ...options,
    title: typeof title === 'string' ? title : '',
    headerTitleContainerStyle: [headerTitleContainerStyle, headerRight && besideButtons(props.layout.width)],
  };
  return <Header {...props} options={shown} />;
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
