import { action, observable } from 'mobx';
import type { Conversation } from '../../../im/Conversation';
import { groupAction } from './groupAction';

type Setting = 'onlyManagersPermission' | 'needVerify' | 'isMutedAll';

export class GroupManageStore {
  @observable accessor onlyManagersPermission: boolean;
  @observable accessor needVerify: boolean;
  @observable accessor isMutedAll: boolean;

  constructor(private readonly group: Conversation) {
    this.onlyManagersPermission = Boolean(group.onlyManagersPermission);
    this.needVerify = Boolean(group.needVerify);
    this.isMutedAll = Boolean(group.isMutedAll);
  }

  private save = groupAction(async (setting: Setting, value: boolean) => {
    await this.group.set(setting, value);
    this.show(setting, value);
  });

  onSettingOnlyManagersPermission = (value: boolean) => this.save('onlyManagersPermission', value);
  onSettingNeedVerify = (value: boolean) => this.save('needVerify', value);
  onSettingIsMutedAll = (value: boolean) => this.save('isMutedAll', value);

  @action private show(setting: Setting, value: boolean) {
    this[setting] = value;
  }
}
