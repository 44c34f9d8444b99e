import dayjs from 'dayjs';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { TimeView } from '../../../ui/filter/TimeView';
import { PickerHeader } from './PickerHeader';
import { RangeChoice, type RangeParams } from './RangeChoice';

const FORMAT = 'YYYY-MM-DD HH:mm';

const toText = (time: Date) => dayjs(time).format(FORMAT);

/** Chooses the time in which the listed calls were made. */
export class SelectTimeScreen extends BaseScreen<RangeParams> {
  choice = new RangeChoice(this.params);

  render() {
    const [start, end] = this.params.value ?? [];
    const { confirm, setStart, setEnd } = this.choice;
    return (
      <>
        <PickerHeader onConfirm={confirm} />
        <TimeView
          timeText="起止时间"
          mode="datetime"
          format={FORMAT}
          initialStartTime={start}
          initialEndTime={end}
          onChangeStartDate={(time) => setStart(toText(time))}
          onChangeEndDate={(time) => setEnd(toText(time))}
        />
      </>
    );
  }
}
