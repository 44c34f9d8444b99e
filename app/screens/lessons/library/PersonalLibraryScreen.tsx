import { BaseScreen } from '../../../navigation/BaseScreen';
import { LibraryKind } from '../handouts/api';
import type { HandoutTarget } from '../handouts/lectureFiles';
import { PersonalLibraryStore } from './LibraryListStore';
import { LibraryTabs } from './LibraryTabs';

/** What the user has put into the library. Opened for a lesson, it links a handout to it. */
export class PersonalLibraryScreen extends BaseScreen<HandoutTarget> {
  store = new PersonalLibraryStore(!!this.params.scheduleId);

  render() {
    return (
      <LibraryTabs store={this.store} kind={LibraryKind.personLibrary} target={this.params} colon=": " titleIcon="studentCardTeachers" />
    );
  }
}
