import { View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { ListStore } from '../../../ui/paging';
import { AttendanceStatisticsApi, type DetailsQuery, type PersonDay } from '../AttendanceStatisticsApi';
import { PersonDayList } from './PersonDayList';

interface StatusListParams extends Pick<DetailsQuery, 'cardType' | 'dateTime' | 'orgId'> {
  title: string;
  /** How many there are, as far as the caller knows. */
  currentStatusIndex: number;
}

class StatusListStore extends ListStore<PersonDay> {
  protected readonly pageSize = 20;
  protected readonly idOf = ({ userId }: PersonDay) => userId;
  protected readonly fetch = AttendanceStatisticsApi.getDetails;

  constructor(private readonly query: DetailsQuery) {
    super();
  }

  protected request = () => this.query;
}

/** Everybody who is in one state on a day, such as those who rest. */
export class RestAndNotSchedulingScreen extends BaseScreen<StatusListParams> {
  store = new StatusListStore({
    cardType: this.params.cardType,
    total: this.params.currentStatusIndex,
    dateTime: this.params.dateTime,
    orgId: this.params.orgId,
  });

  render() {
    return (
      <View style={{ flex: 1, backgroundColor: '#fff' }}>
        <Header title={this.params.title} />
        <PersonDayList store={this.store} day={this.params.dateTime} />
      </View>
    );
  }
}
