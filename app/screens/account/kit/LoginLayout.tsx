import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { LoginBackground } from '../../../images/LoginBackground';
import { Icon } from '../../../ui/icons';
import { useWindowInsets } from '../../../ui/window/windowInsets';
import { SessionService } from '../SessionService';
import { AccountStyles } from './AccountStyles';
import { AccountLink } from './buttons';

interface LoginLayoutProps {
  /** The other way to log in. */
  jumpName: string;
  loginMethodsToggle: () => void;
  onFocus: () => void;
  children: ReactNode;
}

/** The frame of the two login screens. */
export function LoginLayout({ jumpName, loginMethodsToggle, onFocus, children }: LoginLayoutProps) {
  // Nobody is signed in on this screen, whichever way led here.
  useEffect(() => void SessionService.forget(), []);
  useFocusEffect(useCallback(() => onFocus(), [onFocus]));

  const { width } = useWindowDimensions();
  // The page shrinks while a keyboard is open; the picture stays at the foot of the window.
  const { bottom, keyboard } = useWindowInsets();

  return (
    <View style={AccountStyles.container}>
      <View style={[styles.picture, { bottom: Math.min(0, bottom - keyboard) }]}>
        <LoginBackground width={width} height={(width * 37) / 72} />
      </View>
      <ScrollView scrollEnabled={false} contentContainerStyle={AccountStyles.scrollView} keyboardShouldPersistTaps="handled">
        <View style={styles.header}>
          <Icon name="app" size={55} />
          <AccountLink title={jumpName} onPress={loginMethodsToggle} />
        </View>
        <Text style={AccountStyles.title}>欢迎来到塔弗罗云~</Text>
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginTop: 16 },
  picture: { position: 'absolute', left: 0 },
});
