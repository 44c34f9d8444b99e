import { observer } from 'mobx-react';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import type { HeaderOptions } from '../../../../navigation/routeTypes';
import { PickedBar } from '../../../../ui/people/PickedBar';
import { type ContactSelectorParams, ContactSelectorStore } from './ContactSelectorStore';
import { DepartmentRow } from './DepartmentRow';
import { StaffList } from './StaffList';
import type { StaffRow } from './StaffListStore';
import { StaffPickRow } from './StaffPickRow';

const options: HeaderOptions = ({ route }) => ({ title: (route.params as ContactSelectorParams).navigationTitle || '联系人' });

/** Chooses staff of the organisation for another screen. */
@observer
export class ContactSelectorScreen extends BaseScreen<ContactSelectorParams> {
  static options = options;

  store = new ContactSelectorStore(this.params);

  renderRow = (row: StaffRow) => {
    if ('group' in row) return <DepartmentRow {...row} store={this.store} />;
    return <StaffPickRow user={'user' in row ? row.user : row.found} store={this.store} />;
  };

  render() {
    const { store } = this;
    return (
      <StaffList store={store} renderRow={this.renderRow}>
        <PickedBar count={store.count} capacity={this.params.limitNum} onPressCount={store.review} onConfirm={store.onConfirm} />
      </StaffList>
    );
  }
}
