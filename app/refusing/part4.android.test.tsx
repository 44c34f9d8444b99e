import { testScreens } from './openScreens';

testScreens(4);
