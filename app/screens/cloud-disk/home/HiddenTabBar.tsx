import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** While it is mounted, the tab that holds the screen shows no tab bar. */
export function HiddenTabBar() {
  const navigation = useNavigation();
  useEffect(() => {
    const tab = navigation.getParent();
    tab?.setParams({ tabBarVisible: false } as object);
    return () => tab?.setParams({ tabBarVisible: '' } as object);
  }, [navigation]);
  return null;
}
