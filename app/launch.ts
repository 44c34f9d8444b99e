import './globals';
import { registerRootComponent } from 'expo';
import { Platform } from 'react-native';
import { App } from './App';
import { start } from './start';

start();
if (Platform.OS === 'web' && window.location.hash.startsWith('#showcase')) registerRootComponent(require('./showcase').Showcase);
else registerRootComponent(App);
