import { observer } from 'mobx-react';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { ConfirmChoiceBar } from '../ConfirmChoiceBar';
import { type ContactSelectParams, ContactSelectStore } from './ContactSelectStore';
import { DepartmentRow } from './DepartmentRow';
import { FoundStaffRow } from './FoundStaffRow';
import { StaffList } from './StaffList';
import type { StaffRow } from './StaffListStore';
import { StaffPickRow } from './StaffPickRow';

/** Chooses colleagues of the whole institution, for a form or an approval. */
@observer
export class ContactSelectScreen<Params extends ContactSelectParams = ContactSelectParams> extends BaseScreen<Params> {
  store = this.createStore();

  createStore() {
    return new ContactSelectStore(this.params);
  }

  renderRow = (row: StaffRow) => {
    const { store } = this;
    if ('group' in row) return <DepartmentRow {...row} store={store} hasCount />;
    if ('found' in row) return <FoundStaffRow found={row.found} store={store} />;
    return <StaffPickRow user={row.user} locked={store.isLocked(row.user.userId)} store={store} />;
  };

  render() {
    const { store } = this;
    return (
      <StaffList store={store} renderRow={this.renderRow}>
        <ConfirmChoiceBar
          count={store.count}
          single={this.params.limitNum === 1}
          isAllChosen={store.isAllSelect}
          onToggleAll={store.allSelect}
          onConfirm={store.onConfirm}
        />
      </StaffList>
    );
  }
}
