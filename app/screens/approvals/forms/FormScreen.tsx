import { Button } from '@ant-design/react-native';
import { ScrollView, StyleSheet } from 'react-native';
import DynamicForm, { VkContact, VkDepartment } from '../../../forms';
import type { FormObject } from '../../../forms/FormObject';
import { pickerRoutes } from '../../../forms/write/contract';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';

const samplePersons = ['王静', '李明', '张晓慧'].map((name, index) => ({ userId: `sample-${index}`, name }));
const sampleDepartments = ['教学部', '咨询部', '财务部'].map((name, index) => ({ id: `sample-${index}`, name }));

class FormScreenStore {
  form: FormObject | null = null;

  setForm = (form: FormObject | null) => {
    this.form = form;
  };

  onSubmit = () => void this.form?.validateFields();
}

/** Shows how fields of a form open their pickers. */
export class FormScreen extends BaseScreen {
  store = new FormScreenStore();

  componentDidMount() {
    this.store.form?.setFieldsValue({ contact: samplePersons, department: sampleDepartments });
  }

  render() {
    const { contactSelectScreen, departmentSelectScreen } = pickerRoutes;
    const { setForm, onSubmit } = this.store;
    const { navigation } = this.props;
    return (
      <ScrollView style={styles.page} showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <DynamicForm
          ref={setForm}
          navigation={navigation}
          contactSelectScreen={contactSelectScreen}
          departmentSelectScreen={departmentSelectScreen}
        >
          <VkContact id="contact" label="联系人" placeholder="请选择" />
          <VkDepartment id="department" label="部门" placeholder="请选择" />
        </DynamicForm>
        <Button type="primary" size="large" style={styles.button} onPress={onSubmit}>
          提交表单
        </Button>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: theme.fill_body },
  button: { height: 40, marginTop: 40, marginHorizontal: 20, borderRadius: 20 },
});
