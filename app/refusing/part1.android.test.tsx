import { testScreens } from './openScreens';

testScreens(1);
