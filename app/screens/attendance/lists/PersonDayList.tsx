import type { ComponentProps } from 'react';
import { navigate } from '../../../navigation/NavigationService';
import { ListPage, type ListStore } from '../../../ui/paging';
import type { PersonDay } from '../AttendanceStatisticsApi';
import { statusText } from '../statuses';
import { AttendancePersonRow, ROW_HEIGHT } from './AttendancePersonRow';

type Page = ComponentProps<typeof ListPage<PersonDay>>;

interface PersonDayListProps extends Pick<Page, 'search' | 'renderHead' | 'renderEmpty'> {
  store: ListStore<PersonDay, any>;
  /** The day that the rows are about, on which a person's calendar opens. */
  day?: string | Date;
}

/** People with their states on one day. */
export const PersonDayList = ({ day, ...page }: PersonDayListProps) => (
  <ListPage
    {...page}
    rowHeight={ROW_HEIGHT}
    renderRow={({ userId, userName, url, cardTypeList, cardStatus }) => (
      <AttendancePersonRow
        name={userName}
        url={url}
        status={statusText(cardTypeList ?? cardStatus)}
        onPress={() => navigate('PersonAttendanceDetailScreen', { userId, day })}
      />
    )}
  />
);
