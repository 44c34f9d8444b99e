import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { StyleSheet, Text } from 'react-native';
import { FormPage, Textarea, VkDate } from '../../../forms';
import { ShownRow } from '../../../forms/suites/ShownRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { now } from '../../../services/utils/days';
import { theme } from '../../../ui/theme';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { Loaded } from '../../../ui/views/Loaded';
import type { BacklogParams } from './PersonnelBacklogListScreen';
import { PersonnelConfirmStore, type Shown } from './PersonnelConfirmStore';

const dayOf = (date?: string) => (date ? dayjs(date).format('YYYY-MM-DD') : '');

/** Says on which day somebody has begun or left. */
@observer
export class PersonnelConfirmScreen extends BaseScreen<BacklogParams> {
  store = new PersonnelConfirmStore(this.params);

  renderForm = ({ name, contact, entryDate, scheduledResignationDate, reason }: Shown) => {
    const { isEntry, word, initialDate } = this.store;
    const label = `实际${word}职日期`;
    return (
      <FormPage
        store={this.store}
        submitText={`确认${word}职`}
        footer={!isEntry && <Text style={styles.note}>确认后该员工将立即从组织架构中退出</Text>}
      >
        <GreySpacer />
        <ShownRow label="姓名" text={name} />
        {isEntry ? <ShownRow label="联系方式" text={contact} /> : <ShownRow label="入职日期" text={dayOf(entryDate)} />}
        <ShownRow label={`预计${word}职日期`} text={dayOf(isEntry ? entryDate : scheduledResignationDate)} />
        <VkDate
          id="date"
          label={label}
          type="date"
          required
          placeholder="请选择"
          rules={[{ required: true, message: `${label}不能为空` }]}
          initialValue={initialDate}
          minDate={isEntry ? undefined : entryDate}
          maxDate={now}
        />
        {!isEntry && <ShownRow label="离职原因" text={reason} />}
        {!isEntry && <Textarea id="resignation" label="离职原因添加" placeholder="请输入" count={200} last />}
      </FormPage>
    );
  };

  render() {
    return (
      <Loaded data={this.store.initialData} load={this.store.getDetail}>
        {this.renderForm}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  note: { marginBottom: 30, textAlign: 'center', fontSize: 14, color: theme.color_text_caption },
});
