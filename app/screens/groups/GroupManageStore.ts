import { action, observable } from 'mobx';
import { groupAction } from './groupAction';
import { openGroup } from './openGroup';

type Setting = 'onlyManagersPermission' | 'needVerify' | 'isMutedAll';

export class GroupManageStore {
  @observable accessor onlyManagersPermission = Boolean(openGroup().onlyManagersPermission);
  @observable accessor needVerify = Boolean(openGroup().needVerify);
  @observable accessor isMutedAll = Boolean(openGroup().isMutedAll);

  private save = groupAction(async (setting: Setting, value: boolean) => {
    await openGroup().set(setting, value);
    this.show(setting, value);
  });

  onSettingOnlyManagersPermission = (value: boolean) => this.save('onlyManagersPermission', value);
  onSettingNeedVerify = (value: boolean) => this.save('needVerify', value);
  onSettingIsMutedAll = (value: boolean) => this.save('isMutedAll', value);

  @action private show(setting: Setting, value: boolean) {
    this[setting] = value;
  }
}
