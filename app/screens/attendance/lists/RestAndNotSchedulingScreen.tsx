import { View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { PlainListStore } from '../../../ui/paging';
import { AttendanceStatisticsApi, type DetailsQuery } from '../AttendanceStatisticsApi';
import { PersonDayList } from './PersonDayList';

interface StatusListParams extends Pick<DetailsQuery, 'cardType' | 'dateTime' | 'orgId'> {
  title: string;
  /** How many there are, as far as the caller knows. */
  currentStatusIndex: number;
}

/** Everybody who is in one state on a day, such as those who rest. */
export class RestAndNotSchedulingScreen extends BaseScreen<StatusListParams> {
  store = new PlainListStore(
    AttendanceStatisticsApi.getDetails,
    {
      cardType: this.params.cardType,
      total: this.params.currentStatusIndex,
      dateTime: this.params.dateTime,
      orgId: this.params.orgId,
    },
    { pageSize: 20, idOf: ({ userId }) => userId },
  );

  render() {
    return (
      <View style={{ flex: 1, backgroundColor: '#fff' }}>
        <Header title={this.params.title} />
        <PersonDayList store={this.store} day={this.params.dateTime} />
      </View>
    );
  }
}
