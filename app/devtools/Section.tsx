import { List } from '@ant-design/react-native';
import { type ReactNode, useState } from 'react';

/** A part of the panel that a tap on its title opens. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  const [open, setOpen] = useState(false);
  return (
    <List>
      <List.Item arrow={open ? 'up' : 'down'} onPress={() => setOpen(!open)}>
        {title}
      </List.Item>
      <>{open && children}</>
    </List>
  );
}
