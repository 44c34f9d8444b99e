import { SelectPersonListView } from '../../../../crm/contacts/SelectPersonListView';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { HeaderButton } from '../../../../navigation/HeaderButton';
import { SwipeTabs } from '../../../../ui/tabs/SwipeTabs';
import { type SelectPersonTopTabParams, SelectPersonTopTabStore } from './SelectPersonTopTabStore';

/** Chooses one person: somebody of the staff, a parent or a student. */
export class SelectPersonTopTabScreen extends BaseScreen<SelectPersonTopTabParams> {
  store = new SelectPersonTopTabStore(this.params);

  componentDidMount() {
    this.store.onOpen();
  }

  render() {
    const { personSelectType, setSelectPerson, params } = this.store;
    return (
      <>
        <HeaderButton title="确定" onPress={this.store.confirm} />
        <SwipeTabs>
          {personSelectType.map(({ name, type }) => (
            <SelectPersonListView
              key={type}
              tabLabel={name}
              type={type}
              selectedContacts={params.selectedContacts}
              callBack={setSelectPerson}
            />
          ))}
        </SwipeTabs>
      </>
    );
  }
}
