import { BaseScreen } from '../../../navigation/BaseScreen';
import { EscortType } from '../../../services/visits/VisitRecord';
import type { RowPickerParams } from './ChannelPickerStore';
import { CodePicker } from './CodePicker';

/** Chooses who comes along with the parent. */
export class MyVisitAccompanyTypeSelectScreen extends BaseScreen<RowPickerParams<number>> {
  render() {
    const { value, callback } = this.params;
    return (
      <CodePicker names={EscortType} value={value} missing="请先选择随行人员类型" onConfirm={(code) => callback(code, EscortType[code])} />
    );
  }
}
