import { StyleSheet, View } from 'react-native';
import type { RouteKey } from '../../services/RouteNames';
import { Button } from '../filter/Button';
import { theme } from '../theme';
import { screens } from '../window/screens';

type Colors = readonly [string, string, ...string[]];

export interface DetailsButtonsProps {
  /** One text, or one for the left and one for the right button. */
  buttonText?: string | [string, string];
  buttonColor?: Colors;
  /** Where the single button leads. */
  routers?: RouteKey | '';
  toRouterParams?: object;
  /** Kinds of the two buttons: 2 is outlined, 3 does nothing, any other is filled. */
  buttonType?: [number, number];
  leftButtonColor?: Colors;
  leftOnPress?: () => void;
  rightOnPress?: () => void;
}

const OUTLINED = 2;
const DISABLED = 3;
const WHITE: Colors = ['#fff', '#fff'];

function SideButton({ title, kind, colors, onPress }: { title: string; kind?: number; colors?: Colors; onPress?: () => void }) {
  if (kind === OUTLINED) {
    return <Button title={title} colors={WHITE} style={styles.outlined} textStyle={styles.outlinedText} onPress={onPress} />;
  }
  return <Button title={title} colors={colors} onPress={kind === undefined || kind === DISABLED ? undefined : onPress} />;
}

/** What can be done on a detail screen. */
export function DetailsButtons({ buttonText, buttonColor, routers, toRouterParams, buttonType, ...sides }: DetailsButtonsProps) {
  if (Array.isArray(buttonText)) {
    const [left, right] = buttonText;
    return (
      <View style={styles.pair}>
        <SideButton title={left} kind={buttonType?.[0]} colors={sides.leftButtonColor} onPress={sides.leftOnPress} />
        <SideButton title={right} kind={buttonType?.[1]} colors={buttonColor} onPress={sides.rightOnPress} />
      </View>
    );
  }
  return (
    <Button
      title={buttonText}
      colors={buttonColor}
      wrapperStyle={styles.single}
      style={styles.wide}
      onPress={routers ? () => screens.navigate(routers, toRouterParams) : undefined}
    />
  );
}

const BOTTOM = theme.v_spacing_lg + FooterHeight;

const styles = StyleSheet.create({
  pair: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 38,
    paddingTop: theme.v_spacing_lg,
    paddingBottom: BOTTOM,
  },
  outlined: { width: 125, borderWidth: 1, borderColor: theme.border_color_base },
  outlinedText: { color: theme.color_text_caption },
  single: { alignSelf: 'stretch', marginTop: theme.v_spacing_lg, marginHorizontal: 15, marginBottom: BOTTOM },
  wide: { width: '100%', height: 40, borderRadius: 20 },
});
