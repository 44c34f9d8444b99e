import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { navigate } from '../../../navigation/NavigationService';
import type { CallContent, PhoneCallRecord } from '../../../services/calls/PhoneCallRecord';
import { DetailsItemView } from '../../../ui/details/DetailsItemView';
import { type DetailsRow, DetailsView } from '../../../ui/details/DetailsView';
import { isTimeNull } from '../../../ui/details/formatters';
import { Loaded } from '../../../ui/views/Loaded';
import { CallContentStore } from './CallContentStore';
import { outboundCallRows, parentCallRows, studentCallRows } from './callRows';

interface CallDetailParams {
  item: PhoneCallRecord;
  /** 1 in lists of a parent, 2 in lists of a student; missing in an organisation's. */
  type?: number;
  /** The student's id, for a call about one. */
  stuId?: string;
  canOperation?: boolean;
}

const ContentRows = ({ content, isStu }: { content: CallContent; isStu: boolean }) => (
  <>
    {!isStu && <DetailsItemView extra={isTimeNull(content.nextContactTime)}>下次联系时间</DetailsItemView>}
    <DetailsItemView type={1} extra={content.callContent?.trim()}>
      通话内容
    </DetailsItemView>
  </>
);

/** One call, and what was said. */
@observer
export class CallRecodeVisitForm extends BaseScreen<CallDetailParams> {
  private readonly isStu = !!this.params.stuId;
  store = new CallContentStore(this.params.item, this.isStu);

  edit = () => {
    const { item, stuId } = this.params;
    navigate('CallRecodeForm', { item, isStu: this.isStu, stuId });
  };

  rows(): DetailsRow[] {
    const { item, type } = this.params;
    if (!this.isStu && !type) return outboundCallRows(item);
    const content = (
      <Loaded data={this.store.callContent.data} load={this.store.callContent.load} loadsOnFocus inCard>
        {(loaded) => <ContentRows content={loaded} isStu={this.isStu} />}
      </Loaded>
    );
    return [...(this.isStu ? studentCallRows(item) : parentCallRows(item)), { type: 5, children: content }];
  }

  render() {
    const { item, canOperation = item.userId === userInfo!.userId } = this.params;
    return (
      <>
        {canOperation && <HeaderButton title="编辑" iconName="xiugaifuzhi" onPress={this.edit} />}
        <DetailsView detailsData={this.rows()} />
      </>
    );
  }
}
