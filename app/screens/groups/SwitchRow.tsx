import { SwitchButton } from '../../forms';
import { ControlRow } from './ControlRow';

interface SwitchRowProps {
  title: string;
  brief?: string;
  value: boolean;
  /** The switch moves when the new value comes back. */
  onChange: (value: boolean) => Promise<void>;
}

export const SwitchRow = ({ title, brief, value, onChange }: SwitchRowProps) => (
  <ControlRow title={title} brief={brief}>
    <SwitchButton accessibilityLabel={title} checked={value} onChange={onChange} />
  </ControlRow>
);
