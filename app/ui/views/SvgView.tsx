import { Icon, type IconName } from '../icons';

interface SvgViewProps {
  checked?: boolean;
  /** Chosen, then not chosen. */
  name?: [IconName, IconName];
  color?: [string, string];
  size?: number;
  style?: object;
}

/** The mark of a row that can be chosen. */
export function SvgView({ checked, name = ['tongguo', 'weixuanzhong'], color = ['#3DA9F8', '#d8d8d8'], size = 15, style }: SvgViewProps) {
  const state = checked ? 0 : 1;
  return <Icon name={name[state]} color={color[state]} size={size} style={style} />;
}
