import { action, computed, observable } from 'mobx';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import { SubjectsStore } from '../../../crm/SubjectsStore';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { handBack } from '../../../navigation/sendAndClose';
import { notice } from '../../../services/notices/notice';
import { SingleChoiceList } from '../../../ui/rows/SingleChoiceList';
import { theme } from '../../../ui/theme';
import { AutoFocusSearchBar } from '../../../ui/views/AutoFocusSearchBar';
import { EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';

interface SubjectPickerParams {
  /** The subject chosen so far. */
  value?: string;
  callback: (subject: string, shown: string) => void;
}

class SubjectPickerStore extends SubjectsStore {
  @observable accessor searchString = '';
  @observable accessor picked: string;

  constructor(picked = '') {
    super('加载中');
    this.picked = picked;
  }

  @computed get shown() {
    return this.tags.filter(({ name }) => name.includes(this.searchString)).map((tag) => ({ ...tag, checked: tag.name === this.picked }));
  }

  @action.bound search(text = '') {
    this.searchString = text;
  }

  @action.bound pick(subject: string) {
    this.picked = subject;
  }
}

/** The subject of a test. */
@observer
export class MyStuScoreSelectSubScreen extends BaseScreen<SubjectPickerParams> {
  store = new SubjectPickerStore(this.params.value);

  confirm = () => {
    const { tags, picked } = this.store;
    if (!tags.length) return;
    if (!picked) return notice.text('请先选择科目', 2);
    handBack(this.screen, () => this.params.callback(picked, picked));
  };

  render() {
    const { data, shown, load, search, pick } = this.store;
    return (
      <>
        <HeaderButton title="确定" onPress={this.confirm} />
        <AutoFocusSearchBar placeholder="请输入科目名称" isFocus={false} onSubmit={search} onCancel={() => search()} />
        <Loaded data={data} load={load}>
          {() => (
            <ScrollView
              keyboardShouldPersistTaps="handled"
              automaticallyAdjustKeyboardInsets
              style={styles.list}
              contentContainerStyle={styles.rows}
            >
              <SingleChoiceList data={shown} callBack={(_, { name }) => pick(name)} />
              {!shown.length && <EmptyView emptyText="暂时还没有信息哦~" />}
            </ScrollView>
          )}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  list: { backgroundColor: theme.fill_base },
  rows: { paddingBottom: FooterHeight },
});
