import { BaseScreen } from '../../../navigation/BaseScreen';
import { InputView } from '../../../ui/rows/InputView';
import { PickerHeader } from './PickerHeader';
import { RangeChoice, type RangeParams } from './RangeChoice';

/** Chooses how long the listed calls took. */
export class SelectDurationScreen extends BaseScreen<RangeParams> {
  choice = new RangeChoice(this.params);

  render() {
    const [start, end] = this.params.value ?? [];
    const { confirm, setStart, setEnd } = this.choice;
    return (
      <>
        <PickerHeader onConfirm={confirm} />
        <InputView
          inputTitle="起止时长(s)"
          placeholderStr="请输入开始时长"
          placeholderEnd="请输入结束时长"
          maxValue={9999}
          initialStartValue={start}
          initialEndValue={end}
          onChangeStartValue={setStart}
          onChangeEndValue={setEnd}
        />
      </>
    );
  }
}
