import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { openAbove } from '../../../navigation/NavigationService';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { ParentApi } from '../../../services/parents/ParentApi';
import { GradeApi } from '../../../services/students/gradesAndRights';
import { Qiniu } from '../../../services/utils';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { AvatarPhoto } from '../../../ui/pictures/AvatarPhoto';

export interface AddStudentParams {
  /** The parent's id. */
  id: string;
  /** The parent has not signed. */
  isUnsigned?: boolean;
}

/** In the detail of the parent. */
const CHILDREN_TAB = 1;

/** A new child of a parent. */
export class AddStudentStore implements FormPageStore {
  readonly form = new FormObject();
  readonly grades = new RecordStore('加载中...', GradeApi.getGradeList);
  /** Stores a picture, and keeps its address. */
  readonly avatar = new RecordStore(null, async (path: string) => Qiniu.uploadFile(path, await AddressBookApi.getUploadToken()));
  readonly photo = new AvatarPhoto(this.avatar.loadQuietly);

  constructor(private readonly parent: AddStudentParams) {
    void this.grades.loadQuietly();
  }

  /** A gender is always chosen, so it is no loss. */
  hasInput = () => {
    const { gender: _, ...entered } = this.form.getChangedValues();
    return Object.keys(entered).length > 0 || !!this.avatar.data;
  };

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return;
    const { parent } = this;
    const { name, gender, grade, school } = values;
    await sendAndClose({
      working: '提交中...',
      send: async () => {
        await this.photo.pending.catch(() => {});
        await ParentApi.addStudent({ pubFamilyId: parent.id, avatar: this.avatar.data, gender, grade: grade[0], name, school });
      },
      once: {
        subject: `student ${parent.id}`,
        look: () => openAbove('InfoLibParentDetailScreen', { ...parent, initialPage: CHILDREN_TAB }),
      },
      done: '提交成功',
      tell: () => emitAppEvent('ParentStuListRefresh'),
    });
  };
}
