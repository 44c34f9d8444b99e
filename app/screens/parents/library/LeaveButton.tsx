import { HeaderBackButton, type HeaderBackButtonProps } from '@react-navigation/elements';
import { goBack } from '../../../navigation/NavigationService';

/** The first screen of a tab has nothing of its own to go back to: the whole library is left. */
export const LeaveButton = (props: HeaderBackButtonProps) => <HeaderBackButton {...props} onPress={goBack} />;
