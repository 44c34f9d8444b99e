/** Every control, under the name that form templates give it. */
export { Input } from './Input';
export { NumberInput } from './NumberInput';
export { Textarea } from './Textarea';
export { VkAmount } from './VkAmount';
export { VkDescription } from './VkDescription';
export { VkMultiInput } from './VkMultiInput';
