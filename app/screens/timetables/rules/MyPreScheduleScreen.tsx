import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { extra } from '../../../services/http/refusal';
import { InfoLibApi, type StaffDetail } from '../../../services/parents/InfoLibApi';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import { TimetableRuleApi } from './api';
import { PreScheduleStore } from './PreScheduleStore';
import { TimetableType } from './ruleBook';
import { RuleTimetable } from './RuleTimetable';

export class MyTimetableStore extends PreScheduleStore {
  readonly type = TimetableType.own;
  readonly teacherId = undefined;
  @observable.ref accessor userInfo: StaffDetail | undefined;

  protected fetchWeek = async (date: Date) => {
    const [user, week] = await Promise.all([
      this.userInfo ?? extra(InfoLibApi.getUser(userInfo!.userId), undefined),
      TimetableRuleApi.getTeacherScheduleMine(date),
    ]);
    this.setUserInfo(user);
    return week;
  };

  @action private setUserInfo(user?: StaffDetail) {
    this.userInfo = user;
  }
}

/** The user's own week: what its slots are set aside for, and the lessons in it. */
@observer
export class MyPreScheduleScreen extends BaseScreen {
  store = new MyTimetableStore();

  render() {
    const { store } = this;
    const { name } = store.userInfo ?? {};
    return (
      <RuleTimetable store={store} emptyText="该日期暂未创建课表～">
        {!!name && (
          <View style={styles.owner}>
            <AvatarView uri={userInfo!.avatar} name={name} size={34} />
            <Text style={styles.name}>{name}的课表</Text>
          </View>
        )}
      </RuleTimetable>
    );
  }
}

const styles = StyleSheet.create({
  owner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 8,
    backgroundColor: theme.fill_base,
  },
  name: { fontSize: 15, color: theme.color_text_base },
});
