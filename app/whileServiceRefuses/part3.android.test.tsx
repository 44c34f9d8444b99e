import { testScreens } from './openEveryScreen';

testScreens(3);
