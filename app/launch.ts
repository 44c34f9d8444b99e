import './globals';
import 'expo';
import { Platform } from 'react-native';
import { App } from './App';
import { mount } from './native/mount';
import { start } from './start';

start();
if (Platform.OS === 'web' && window.location.hash.startsWith('#showcase')) mount(require('./showcase').Showcase);
else mount(App);
