import { testScreens } from './openEveryScreen';

testScreens(1);
