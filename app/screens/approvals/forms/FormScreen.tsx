import { FormPage, VkContact, VkDepartment } from '../../../forms';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { BaseScreen } from '../../../navigation/BaseScreen';

const samplePersons = ['王静', '李明', '张晓慧'].map((name, index) => ({ userId: `sample-${index}`, name }));
const sampleDepartments = ['教学部', '咨询部', '财务部'].map((name, index) => ({ id: `sample-${index}`, name }));

class FormScreenStore implements FormPageStore {
  readonly form = new FormObject();
  submit = () => this.form.validateFields();
}

/** Shows how fields of a form open their pickers. */
export class FormScreen extends BaseScreen {
  store = new FormScreenStore();

  componentDidMount() {
    this.store.form.setFieldsValue({ contact: samplePersons, department: sampleDepartments });
  }

  render() {
    return (
      <FormPage store={this.store} submitText="提交表单">
        <VkContact id="contact" label="联系人" placeholder="请选择" />
        <VkDepartment id="department" label="部门" placeholder="请选择" />
      </FormPage>
    );
  }
}
