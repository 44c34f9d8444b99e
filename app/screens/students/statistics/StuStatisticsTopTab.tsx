import { StuSignedType } from '../../../services/students/StudentRecord';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { StuStatisticsPage } from './StuStatisticsPage';

/** How the user's own students spread over grades and subjects. */
export const StuStatisticsTopTab = () => (
  <SwipeTabs>
    <StuStatisticsPage tabLabel="未签约学员" stuSignedType={StuSignedType.unContract} />
    <StuStatisticsPage tabLabel="已签约学员" stuSignedType={StuSignedType.contract} />
    <StuStatisticsPage tabLabel="结课学员" stuSignedType={StuSignedType.graduate} />
  </SwipeTabs>
);
