import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ScreenProps } from '../../../navigation/routeTypes';
import { FormApi, type FormRecord } from '../../../services/approvals/FormApi';
import type { FollowRecordType } from '../../../services/parents/customerRecords';
import { ListPage, PlainListStore } from '../../../ui/paging';
import { EmptyView } from '../../../ui/views/EmptyView';
import { followRecordFilter, followRecordName } from './followRecords';
import { FormRecordRow } from './FormRecordRow';
import { listedRow } from './listedRow';

interface FollowRecordParams {
  /** The parent's id. */
  id: string;
  type: FollowRecordType;
}

const HEIGHT = 65;
const row = listedRow(HEIGHT);

const renderRow = (record: FormRecord) => <FormRecordRow record={record} style={row} />;

/** Everything that was written down about talks with a parent. */
export class ParentDetailFollowRecordListScreen extends BaseScreen<FollowRecordParams> {
  static options = ({ route }: ScreenProps) => ({
    title: `${followRecordName((route.params as Partial<FollowRecordParams> | undefined)?.type)}记录`,
  });

  store = new PlainListStore(FormApi.getRecodeList, followRecordFilter(this.params.id, this.params.type), {
    toast: `获取${followRecordName(this.params.type)}记录`,
  });

  render() {
    return (
      <ListPage
        store={this.store}
        loadsOnFocus
        rowHeight={HEIGHT}
        renderRow={renderRow}
        renderEmpty={() => <EmptyView emptyText="暂时没有信息哦～" />}
      />
    );
  }
}
