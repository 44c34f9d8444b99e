import { testScreens } from './openEveryScreen';

testScreens(2);
