import { testScreens } from './openEveryScreen';

testScreens(4);
