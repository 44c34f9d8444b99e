import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { LibraryKind } from '../handouts/api';
import type { HandoutTarget } from '../handouts/lectureFiles';
import { PersonalLibraryListStore } from './LibraryListStore';
import { LibraryTabs, TABS } from './LibraryTabs';

/** What the user has put into the library. Opened for a lesson, it links a handout to it. */
export class PersonalLibraryScreen extends BaseScreen<HandoutTarget> {
  isHandout = !!this.params.scheduleId || !!this.params.id;
  stores = TABS.map((_, index) => new PersonalLibraryListStore(index, this.isHandout));

  openFilter = ({ params, setFilter }: PersonalLibraryListStore) =>
    navigate('PersonalLibraryFilterScreen', { filter: params, callBack: setFilter, isHandout: this.isHandout });

  render() {
    return (
      <LibraryTabs
        stores={this.stores}
        kind={LibraryKind.personLibrary}
        target={this.params}
        colon=": "
        titleIcon="studentCardTeachers"
        openFilter={this.openFilter}
      />
    );
  }
}
