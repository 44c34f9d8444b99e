/** Every control, under the name that form templates give it. */
export { Input } from './Input';
export { NumberInput } from './NumberInput';
export { Switch } from './Switch';
export { Textarea } from './Textarea';
export { VkAmount } from './VkAmount';
export { VkDate } from './VkDate';
export { VkDateRange } from './VkDateRange';
export { VkDescription } from './VkDescription';
export { VkDropDown } from './VkDropDown';
export { VkMultiInput } from './VkMultiInput';
export { VkMultiSelect } from './VkMultiSelect';
export { VKMultiSelectView } from './VKMultiSelectView';
export { VkRating } from './VkRating';
export { VkSelect } from './VkSelect';
