/** Every control, under the name that form templates give it. */
export { Input } from './Input';
export { NumberInput } from './NumberInput';
