import { testScreens } from './openScreens';

testScreens(2);
