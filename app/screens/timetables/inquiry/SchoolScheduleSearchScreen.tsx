import { createRef } from 'react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { SearchBarView } from '../../../ui/views/SearchBarView';

interface SchoolSearchParams {
  initialSearch?: string;
  /** Gets an empty text when the search is given up. */
  callBack: (text: string) => void;
}

/** Finds the lessons of a class group or of a teacher in a school day. */
export class SchoolScheduleSearchScreen extends BaseScreen<SchoolSearchParams> {
  bar = createRef<SearchBarView>();

  componentDidMount() {
    if (this.params.initialSearch) this.bar.current?.setText(this.params.initialSearch);
  }

  finish = (text: string) => {
    const { navigation } = this.props;
    // A second tap comes while the screen is already on its way out.
    if (!navigation.isFocused()) return;
    this.params.callBack(text);
    navigation.goBack();
  };

  render() {
    return (
      <SearchBarView
        ref={this.bar}
        keepsPunctuation
        autoFocus
        placeholder="请输入班组名称/教师姓名"
        onSubmit={this.finish}
        onCancel={() => this.finish('')}
      />
    );
  }
}
