import { action, computed, observable } from 'mobx';
import { cropPhoto, takePhoto, type Crop, type Photo } from '../../native/photos';
import { navigate } from '../../navigation/NavigationService';
import { AddressBookApi } from '../../services/AddressBookApi';
import { notice } from '../../services/notice';
import { Qiniu } from '../../services/utils';
import { attempt } from '../../ui/attempt';
import { LazyRequest } from '../../ui/loading';
import { offer } from '../../ui/offer';
import { MineApi } from './api';
import { MineUserStore } from './MineUserStore';
import { saveIdentity } from './profile';

const AVATAR_SIZE = 500;
const SOURCES = ['camera', 'gallery'] as const;

export class MyInfoStore {
  /** Being cropped. */
  @observable.ref accessor photo: Photo | undefined;

  /** As the picker has it; empty while it is not set. */
  @computed get gender() {
    const { gender } = MineUserStore.userData;
    return gender === 0 || gender === 1 ? [String(gender)] : [];
  }

  @action.bound setPhoto(photo?: Photo) {
    this.photo = photo;
  }

  onPressAvatar = () => offer(['拍一张照片', '从相册中选择一张'], (index) => void this.pickPhoto(SOURCES[index]));

  private async pickPhoto(source: (typeof SOURCES)[number]) {
    this.setPhoto(await takePhoto(source).catch(() => undefined));
  }

  onCropped = async (part: Crop) => {
    const { photo } = this;
    this.setPhoto();
    await this.upLoadToQiniu(await cropPhoto(photo!, part, AVATAR_SIZE));
  };

  async upLoadToQiniu(path: string) {
    let avatar = '' as string | void;
    await LazyRequest(async () => {
      const token = await AddressBookApi.getUploadToken();
      avatar = await Qiniu.uploadFile(path, token).catch(() => notice.fail('上传失败'));
    }, '上传中...');
    if (avatar) await saveIdentity({ avatar });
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
