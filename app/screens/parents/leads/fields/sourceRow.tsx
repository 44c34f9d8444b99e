import { VkSelect } from '../../../../forms';
import type { Option } from '../../../../services/contacts/AddressBookApi';

const rules = [{ required: true, message: '信息来源为必选项' }];

/** How the institution came to know the parents. `load` asks for the options again if they did not load. */
export const sourceRow = (options: Option[] | undefined, load: () => unknown) => (
  <VkSelect id="infoSource" label="信息来源" placeholder="请选择" required rules={rules} options={options} onNoOptions={load} />
);
