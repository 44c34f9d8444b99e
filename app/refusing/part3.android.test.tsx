import { testScreens } from './openScreens';

testScreens(3);
