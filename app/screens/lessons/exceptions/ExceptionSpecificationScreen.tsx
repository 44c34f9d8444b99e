import { observer } from 'mobx-react';
import { Keyboard, View } from 'react-native';
import { FormPage } from '../../../forms';
import { DateEntry } from '../../../forms/rows/DateEntry';
import { ShownRow } from '../../../forms/suites/ShownRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FieldFrame } from '../../../ui/rows/FieldParts';
import { RadioGroupField } from '../../../ui/rows/RadioGroupField';
import { ReasonInput } from '../shared/ReasonInput';
import { ExceptionSpecificationStore, type ExplainedLesson } from './ExceptionSpecificationStore';

const held = [
  { label: '已上', value: 1 },
  { label: '未上', value: 0 },
];
const charged = [
  { label: '消课', value: 1 },
  { label: '不消课', value: 0 },
];
const reasons = [
  { label: '学员原因', value: 2 },
  { label: '教师原因', value: 1 },
];

const time = { required: true, type: 'datetime', format: 'YYYY/MM/DD HH:mm:ss', placeholder: '请选择' } as const;

const Times = observer(({ store }: { store: ExceptionSpecificationStore }) => {
  const { startTime, endTime, day, classTime, plannedStart, likelyEnd, setStartTime, setEndTime } = store;
  return (
    <View onTouchStart={Keyboard.dismiss}>
      <FieldFrame>
        <DateEntry
          {...time}
          defaultValue={plannedStart}
          label="实际上课时间"
          minDate={day.start}
          maxDate={endTime ?? day.end}
          value={startTime}
          onChange={setStartTime}
        />
      </FieldFrame>
      <FieldFrame>
        <DateEntry
          {...time}
          defaultValue={likelyEnd}
          label="实际下课时间"
          minDate={startTime ?? day.start}
          maxDate={day.end}
          value={endTime}
          onChange={setEndTime}
        />
      </FieldFrame>
      <ShownRow label="课堂时长" text={classTime} />
    </View>
  );
});

/** Explains a lesson that was not settled on its day. */
@observer
export class ExceptionSpecificationScreen extends BaseScreen<ExplainedLesson> {
  store = new ExceptionSpecificationStore(this.params);

  render() {
    const { store } = this;
    return (
      <FormPage store={store}>
        <RadioGroupField title="本次是否上课" required data={held} value={store.hadClassFlag} onChange={store.onHadClassFlag} />
        {store.hadClassFlag === 1 && <Times store={store} />}
        <RadioGroupField title="是否消课" required data={charged} value={store.switchFlag} onChange={store.onChangeSwitch} />
        <RadioGroupField title="异常原因" required data={reasons} value={store.reason} onChange={store.onChangeReason} />
        <ReasonInput value={store.reasonText} onChange={store.onChangeText} />
      </FormPage>
    );
  }
}
