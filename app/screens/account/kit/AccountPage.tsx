import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { goBack } from '../../../navigation/NavigationService';
import { AccountBackButton } from './AccountBackButton';
import { AccountStyles } from './AccountStyles';

/** The frame of the account screens that follow a login screen. */
export function AccountPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={AccountStyles.container}>
      <AccountBackButton onPress={goBack} />
      <ScrollView contentContainerStyle={AccountStyles.scrollView} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <Text style={AccountStyles.title}>{title}</Text>
        {children}
      </ScrollView>
    </View>
  );
}
