import { Input, type InputProps } from './Input';

interface NumberInputProps extends InputProps {
  /** Stands behind the number; the value is the number alone. */
  unit?: string;
}

export const NumberInput = ({ rules = ['number'], unit, ...input }: NumberInputProps) => (
  <Input extra={unit} {...input} type="number" rules={rules} />
);
