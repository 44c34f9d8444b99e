import { observer } from 'mobx-react';
import { FormPage } from '../../../forms';
import { ShownRow } from '../../../forms/suites/ShownRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { purposeText } from '../../../services/visits/VisitRecord';
import { isTimeNull } from '../../../ui/details/formatters';
import { escortRow, fixedParentRow } from '../forms/rows';
import { NOTHING } from '../lists/VisitCard';
import { childRows } from './childRows';
import { type ConfirmVisitParams, ConfirmVisitStore } from './ConfirmVisitStore';

/** Turns an appointment into a visit. */
@observer
export class ConfirmVisitScreen extends BaseScreen<ConfirmVisitParams> {
  store = new ConfirmVisitStore(this.params);

  componentDidMount() {
    void this.store.grades.load();
  }

  render() {
    const { store } = this;
    const item = this.params.item;
    return (
      <FormPage store={store}>
        {fixedParentRow(item)}
        {childRows(store.grades, item)}
        <ShownRow label="渠道" text={item.channel} />
        <ShownRow label="邀约人员" text={item.inviter || NOTHING} />
        {escortRow(item.escortType)}
        <ShownRow label="到访目的" text={purposeText(item.visitingPurpose, item.visitingPurposeRecord) ?? NOTHING} />
        <ShownRow label="预约日期时间" text={isTimeNull(item.promiseDateTime, NOTHING)} />
      </FormPage>
    );
  }
}
