import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { ErrorBoundary } from '../ui/views/ErrorBoundary';

/** Limits the title's width: a long one would push the buttons beside it out of the header. */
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

/** The header that stands in when a title or a button cannot be drawn: it still has the back button. */
function drawBare(props: StackHeaderProps) {
  const { headerTitle, headerLeft, headerRight, headerBackground, ...options } = props.options;
  return draw({ ...props, options });
}

export const ScreenHeader = (props: StackHeaderProps) => (
  <ErrorBoundary name={props.route.name} subject={props.options} fallback={() => drawBare(props)}>
    {draw(props)}
  </ErrorBoundary>
);
