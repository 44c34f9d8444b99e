import { action } from 'mobx';
import { notice } from '../../../services/notices/notice';
import type { StuSignedType } from '../../../services/students/StudentRecord';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { ListStore } from '../../../ui/paging';
import { FaceCollectApi, type FaceStudent, type FaceStudentsRequest } from './api';
import { FaceCollectController } from './FaceCollectController';

/** The students of one tab, whose photos are taken and checked. */
export class FaceCollectListStore extends ListStore<FaceStudent> {
  protected readonly fetch = FaceCollectApi.getStuList;
  protected readonly toast = '数据加载中...';
  private readonly controller = new FaceCollectController((...photo) => this.updateStuDataImage(...photo));

  constructor(private readonly stuSignedType: StuSignedType) {
    super();
  }

  protected request(): FaceStudentsRequest {
    return { signedStatus: this.stuSignedType, multiNameLike: this.searchString };
  }

  @action updateStuDataImage(id: string, faceUrl: string, faceToken: string) {
    this.setPageData(this.pageData.map((student) => (student.id === id ? { ...student, faceUrl, faceToken } : student)));
  }

  collect = ({ id, faceUrl }: FaceStudent) => {
    if (!faceUrl) return void this.controller.startCollect(id);
    ModalAlert({
      content: '新照片会覆盖之前采集的照片，您确定这样做吗？',
      onPress: () => void this.controller.updateCollect(id),
    });
  };

  check = ({ id, faceUrl, faceToken }: FaceStudent) => {
    if (faceUrl) void this.controller.startCheck(id, faceToken);
    else notice.text('请先人脸采集后再核对');
  };
}
