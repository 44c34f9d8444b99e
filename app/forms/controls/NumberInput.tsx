import { Input, type InputProps } from './Input';

interface NumberInputProps extends InputProps {
  /** Shown behind the number. It is not part of the value. */
  unit?: string;
}

export const NumberInput = ({ rules = ['number'], unit, ...input }: NumberInputProps) => (
  <Input extra={unit} {...input} type="number" rules={rules} />
);
