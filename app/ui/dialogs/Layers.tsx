import { Portal, Provider } from '@ant-design/react-native';
import { PortalContext } from '@ant-design/react-native/es/portal/portal-host';
import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Coverable } from '../../native/Coverable';
import { theme } from '../theme';

interface Layer {
  key: number;
  content: ReactNode;
}

const layers = observable.array<Layer>([], { deep: false });
let lastKey = 0;

const mount = action((content: ReactNode) => {
  layers.push({ key: ++lastKey, content });
  return lastKey;
});
const update = action((key: number, content: ReactNode) => {
  const at = layers.findIndex((layer) => layer.key === key);
  if (at >= 0) layers[at] = { key, content };
});
const unmount = action((key: number) => void layers.replace(layers.filter((layer) => layer.key !== key)));

const manager = { mount, update, unmount };

// The component kit's own functions would call its own host, which leaves everything below a dialog usable.
Object.assign(Portal, { add: mount, remove: unmount });

/** Short texts and signs only show something: what lies below them can be used. */
function isCover({ content }: Layer) {
  const { mask, pointerEvents } = (content as ReactElement<{ mask?: boolean; pointerEvents?: string }>).props;
  return mask !== false && pointerEvents !== 'none';
}

/** Whether something covers the layer by now: phones can hand over a second tap before they have drawn what the first one has opened. */
const isBelowCover = (index: number) => () => layers.findLastIndex(isCover) > index;

/**
 * The screens, and above them whatever opens in a `Portal`: dialogs, menus, wheels, sheets, windows, toasts. Nothing below the last of these
 * that covers the window reacts to a finger, a keyboard or a screen reader.
 */
export const Layers = observer(function Layers({ children }: { children: ReactNode }) {
  const cover = layers.findLastIndex(isCover);
  return (
    <PortalContext.Provider value={manager}>
      <Provider theme={theme}>
        <Coverable isCovered={cover >= 0} onStartShouldSetResponderCapture={isBelowCover(-1)} style={styles.screens}>
          {children}
        </Coverable>
        {layers.map(({ key, content }, index) => (
          <Coverable
            key={key}
            isCovered={index < cover}
            onStartShouldSetResponderCapture={isBelowCover(index)}
            pointerEvents="box-none"
            style={[StyleSheet.absoluteFill, { zIndex: 1000 + index }]}
          >
            {content}
          </Coverable>
        ))}
      </Provider>
    </PortalContext.Provider>
  );
});

const styles = StyleSheet.create({ screens: { flex: 1 } });
