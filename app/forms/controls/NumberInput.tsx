import { Input, type InputProps } from './Input';

export const NumberInput = ({ rules = ['number'], ...input }: InputProps) => <Input {...input} type="number" rules={rules} />;
