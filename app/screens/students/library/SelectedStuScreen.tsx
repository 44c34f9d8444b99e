import { PickedPeople } from '../../../crm/PickedPeople';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { ImageDefaultType } from '../../../ui/views/ImageView';

interface SelectedStudentsParams {
  data: StudentRecord[];
  callback: (removed: string[]) => void;
}

/** The ticked students, to take some out again. */
export class SelectedStuScreen extends BaseScreen<SelectedStudentsParams> {
  render() {
    const { data, callback } = this.params;
    return <PickedPeople people={data} defaultPicture={ImageDefaultType.DefaultStuUrl} onConfirm={callback} />;
  }
}
