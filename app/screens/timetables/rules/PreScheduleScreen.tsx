import { action, computed, observable } from 'mobx';
import { observer } from 'mobx-react';
import { FieldRow } from '../../../forms/rows/FieldRow';
import { PickRow } from '../../../forms/rows/PickRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { StaffUser } from '../../../services/parents/InfoLibApi';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { TimetableRuleApi } from './api';
import { PreScheduleStore } from './PreScheduleStore';
import { TimetableType } from './ruleBook';
import { RuleTimetable } from './RuleTimetable';

export class ChosenTimetableStore extends PreScheduleStore {
  readonly type = TimetableType.chosen;
  @observable.ref accessor teacher: StaffUser | undefined;

  @computed get teacherName() {
    return this.teacher?.name;
  }

  get teacherId() {
    return this.teacher?.userId;
  }

  protected fetchWeek = (date: Date) => TimetableRuleApi.getTeacherSchedule(date, this.teacherId!);

  protected override get hasOwner() {
    return !!this.teacher;
  }

  constructor() {
    super();
    this.week.clear();
  }

  /** Removes the week of the teacher before at once: a slot that is free there may be taken here. The new one loads when the screen is back in front. */
  @action.bound setTeacher(teacher?: StaffUser) {
    if (teacher?.userId !== this.teacherId) this.week.clear();
    this.teacher = teacher;
  }

  onSelectTeacher = () =>
    navigate('ContactSelectorScreen', {
      users: this.teacher && [this.teacher],
      limitNum: 1,
      title: '是否确定选择',
      callback: (chosen?: StaffUser[]) => this.setTeacher(chosen?.[0]),
    });
}

/** Sets slots of a chosen teacher aside before lessons are planned. */
@observer
export class PreScheduleScreen extends BaseScreen {
  store = new ChosenTimetableStore();

  render() {
    const { store } = this;
    return (
      <RuleTimetable store={store} emptyText="该日期暂未创建课表~">
        <GreySpacer />
        <FieldRow last>
          <PickRow label="选择教师" text={store.teacherName} placeholder="请选择" onPress={store.onSelectTeacher} />
        </FieldRow>
      </RuleTimetable>
    );
  }
}
