import { HeaderBackButton, type HeaderBackButtonProps } from '@react-navigation/elements';
import { goBack } from '../../../navigation/NavigationService';

/** The first screen of a tab can't go back within its stack, so this button closes the whole library. */
export const LeaveButton = (props: HeaderBackButtonProps) => <HeaderBackButton {...props} onPress={goBack} />;
