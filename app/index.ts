import './globals';
import { registerRootComponent } from 'expo';
import { App } from './App';
import { start } from './start';

start();
registerRootComponent(App);
