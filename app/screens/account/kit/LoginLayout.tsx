import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { LoginBackground } from '../../../images/LoginBackground';
import { Icon } from '../../../ui/icons';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { AccountStyles } from './AccountStyles';

interface LoginLayoutProps {
  /** The other way to log in. */
  jumpName: string;
  loginMethodsToggle: () => void;
  children: ReactNode;
}

const PICTURE_HEIGHT = (windowWidth * 37) / 72;

/** The frame of the two login screens. */
export function LoginLayout({ jumpName, loginMethodsToggle, children }: LoginLayoutProps) {
  return (
    <View style={AccountStyles.container}>
      <FocusStatusBar />
      <View style={styles.picture}>
        <LoginBackground width={windowWidth} height={PICTURE_HEIGHT} />
      </View>
      <ScrollView scrollEnabled={false} contentContainerStyle={AccountStyles.scrollView} keyboardShouldPersistTaps="handled">
        <View style={styles.header}>
          <Icon name="app" size={55} />
          <TouchableOpacity onPress={loginMethodsToggle} accessibilityRole="button">
            <Text style={AccountStyles.link}>{jumpName}</Text>
          </TouchableOpacity>
        </View>
        <Text style={AccountStyles.title}>欢迎来到塔弗罗云~</Text>
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginTop: 16 },
  picture: { position: 'absolute', bottom: 0, left: 0 },
});
