import { memo } from 'react';
import { Icon, type IconName, type IconProps } from '../icons';

/** Icons that were added to the set later. Views that use the earlier release draw nothing for them. */
const newer = new Set<IconName | undefined>([
  'duigou',
  'yuyueshijian',
  'require',
  'fenxiang',
  'tongyongtouxiang',
  'renlianshibie',
  'nan',
  'nv',
  'yixuanzhong',
  'weixuanzhong1',
  'youjiantou1',
  'xianshi',
  'yincang',
  'shoucang1',
  'xiugaigongxiang',
  'shengyin',
  'jishitongxuntianjia',
  'yuyin',
  'fasong',
  'biaoqing',
  'wenjian',
  'shurubiaoqing',
  'zhaopian',
  'paizhao',
  'tianjia1',
  'saoyisao',
  'chuangjianqunliao',
  'tianjiahaoyou1',
  'tishi1',
  'rili1',
  'yuyueriqi',
  'cloudDIskMD',
  'cloudDiskTXT',
  'loading',
  'studentAvatar',
  'rollIn',
  'rollOut',
  'revocation',
]);

/** The earlier release of the icon set. */
export const OlderIcon = memo(function OlderIcon(props: IconProps) {
  return newer.has(props.name) ? null : <Icon {...props} />;
});
