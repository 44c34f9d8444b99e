import { action, computed, observable } from 'mobx';
import { characters } from '../../../../services/utils/characters';
import { ModalAlert } from '../../../../ui/dialogs/ModalAlert';

const LONGEST = 6;
const COLOR = '#17AAFF';

/** A free word that staff attach to a person, besides the institution's tags. */
export interface RemarkTag {
  name: string;
  color: string;
}

export interface AddTagsParams {
  addedTags?: string[];
  callBack?: (tags: RemarkTag[]) => void;
}

export class AddTagsStore {
  @observable accessor inputBuffer = '';
  @observable.ref accessor tagsData: string[];

  constructor(private readonly addedTags: string[] = []) {
    this.tagsData = addedTags;
  }

  hasChanges = () => !!this.inputBuffer.trim() || this.tagsData.join(' ') !== this.addedTags.join(' ');

  @computed get confirmButtonEnable() {
    return this.inputBuffer !== '';
  }

  @action.bound setInputBuffer(text: string) {
    this.inputBuffer = text;
  }

  /** Takes over what was typed, a tag for each word. Chinese keyboards write wide blanks, too. */
  @action.bound commit() {
    const words = this.inputBuffer.split(/[ \u3000]/).map((word) => characters(word.trim()).slice(0, LONGEST).join(''));
    this.tagsData = [...this.tagsData, ...words.filter(Boolean)];
    this.inputBuffer = '';
  }

  @action.bound delTag(place: number) {
    this.tagsData = this.tagsData.filter((_, index) => index !== place);
  }

  @action.bound clearData() {
    this.tagsData = [];
  }

  askToClear = () => ModalAlert({ title: '提示', content: '确定清空已添加标签吗？', onPress: this.clearData });

  onFinish(callBack: AddTagsParams['callBack']) {
    // On phones the button in the header takes nothing from the input.
    this.commit();
    callBack?.(this.tagsData.map((name) => ({ name, color: COLOR })));
  }
}
