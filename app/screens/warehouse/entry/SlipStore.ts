import { action, observable } from 'mobx';
import type { FormValues } from '../../../forms/FormObject';
import { uploadEach } from '../../../forms/uploadEach';
import type { PickedMedia } from '../../../native/pickMedia';
import { InfoLibApi } from '../../../services/parents/InfoLibApi';
import { TenantEnv } from '../../../services/session/TenantEnv';
import { LazyRequest } from '../../../ui/loading/attempt';
import { regSpaceWrap } from '../../../ui/texts/regSpaceWrap';
import type { SlipEntry } from '../records';
import { EntryStore } from './EntryStore';

/** Goods that come in or go out. */
export abstract class SlipStore extends EntryStore<SlipEntry> {
  /** The name of the person who fills in the slip. The rows keep the values that they begin with, so they wait for it. */
  @observable accessor userName: string | undefined;
  /** The current organisation. */
  orgId: string | undefined;

  load = () =>
    LazyRequest(async () => {
      const { name } = await InfoLibApi.getUser(userInfo!.userId);
      this.orgId = (await TenantEnv.getOrgID()) ?? undefined;
      this.setUserName(name);
    });

  @action private setUserName(name: string) {
    this.userName = name;
  }

  upload = (pictures: PickedMedia[]) => uploadEach(pictures, '上传中');

  protected slipOf({ unit, count, createdAt, userId, urlList = [], note }: FormValues, unitPrice: number): SlipEntry {
    const { id: itemId, sortId: itemSortId } = this.goods!;
    const totalPrice = unitPrice * count;
    return { itemId, itemSortId, unit, unitPrice, count, totalPrice, createdAt, userId, urlList, note: regSpaceWrap(note) };
  }
}
