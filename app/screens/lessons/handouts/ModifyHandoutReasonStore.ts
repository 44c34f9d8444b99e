import { action, observable } from 'mobx';
import type { FormPageStore } from '../../../forms/FormPage';
import { screenInFront } from '../../../navigation/NavigationService';
import { alertText } from '../../../ui/dialogs/tryOrAlert';
import { regSpaceWrap } from '../../../ui/texts/regSpaceWrap';
import { chooseLibrary } from './chooseLibrary';
import type { HandoutTarget } from './lectureFiles';

/** Why the handout of a lesson is replaced. It is sent together with the handout that is chosen in the library. */
export class ModifyHandoutReasonStore implements FormPageStore {
  /** 1 is the student's reason, 2 the teacher's. */
  @observable accessor reason = 0;
  @observable accessor reasonText = '';

  constructor(private readonly target: HandoutTarget) {}

  @action.bound setReason(value: number) {
    this.reason = value;
  }

  @action.bound onChangeText(text: string) {
    this.reasonText = text;
  }

  hasInput = () => !!this.reason || !!this.reasonText;

  submit = () => {
    const replaceStatus = regSpaceWrap(this.reasonText);
    if (!replaceStatus) return alertText('请输入具体原因，不超过100个字');
    const { replaceBy } = screenInFront();
    chooseLibrary((route) => replaceBy(route, { ...this.target, replaceType: this.reason, replaceStatus }));
  };
}
