import { createRef } from 'react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { handBack } from '../../../navigation/sendAndClose';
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

  finish = (text: string) => handBack(this.screen, () => this.params.callBack(text));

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
