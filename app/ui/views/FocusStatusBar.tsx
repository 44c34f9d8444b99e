import { useFocusEffect } from '@react-navigation/native';
import { runInAction } from 'mobx';
import { useCallback } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';
import { theme } from '../theme';
import { statusBar } from '../window/statusBar';

interface FocusStatusBarProps {
  barStyle?: StatusBarStyle;
  translucent?: boolean;
  backgroundColor?: string;
}

/** Sets the status bar whenever its screen comes to the front. */
export function FocusStatusBar({ barStyle = 'dark-content', translucent = false, backgroundColor = theme.fill_base }: FocusStatusBarProps) {
  useFocusEffect(
    useCallback(() => {
      StatusBar.setBarStyle(barStyle);
      runInAction(() => Object.assign(statusBar, { translucent, backgroundColor }));
    }, [barStyle, translucent, backgroundColor]),
  );
  return null;
}
