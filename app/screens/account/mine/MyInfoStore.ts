import { computed } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { notice } from '../../../services/notices/notice';
import { currentLogin } from '../../../services/session/login';
import { Qiniu } from '../../../services/utils';
import { newestOnly } from '../../../services/utils/newestOnly';
import { attempt, LazyRequest } from '../../../ui/loading/attempt';
import { AvatarPhoto } from '../../../ui/pictures/AvatarPhoto';
import { MineApi } from './api';
import { MineUserStore } from './MineUserStore';
import { saveIdentity } from './profile';

/** A picture can still be uploading when the page is opened again. */
const begin = newestOnly();

export class MyInfoStore {
  readonly photo = new AvatarPhoto((path) => this.upLoadToQiniu(path));

  /** The value for the picker. Empty if the gender isn't set. */
  @computed get gender() {
    const { gender } = MineUserStore.userData;
    return gender === 0 || gender === 1 ? [String(gender)] : [];
  }

  async upLoadToQiniu(path: string) {
    const isNewest = begin();
    const login = currentLogin();
    let avatar = '' as string | void;
    await LazyRequest(async () => {
      const token = await AddressBookApi.getUploadToken();
      avatar = await Qiniu.uploadFile(path, token).catch(() => void (login.isOver || notice.fail('上传失败')));
    }, '上传中...');
    if (avatar && isNewest()) await saveIdentity({ avatar });
  }

  onChangeGender = async ([gender]: (string | number)[]) => {
    await attempt('提交中', () =>
      MineUserStore.save({ gender: Number(gender) }, (record) => MineApi.modifyUserData({ ...record, gender: String(gender) })),
    );
  };

  openName = () => navigate('EditNameScreen');
  openPhone = () => navigate('ChangePhoneScreen');
  openEmail = () => navigate('EditEmailScreen');
}
