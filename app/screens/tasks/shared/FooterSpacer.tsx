import { View } from 'react-native';

/** Keeps the end of a page clear of an iPhone's bar. */
export const FooterSpacer = () => <View style={{ height: FooterHeight }} />;
