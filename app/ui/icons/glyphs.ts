import type { ComponentType } from 'react';

export interface GlyphProps {
  size: string;
  color: string;
  strokeWidth?: number;
  viewBox?: string;
}

export interface Glyph {
  /** Loads the drawing when it is first needed: an icon of the open set, or our own SVG document that uses `currentColor`. */
  load: () => ComponentType<GlyphProps> | string;
  color: string;
  /** Cuts off the margin of icons that are shown very small. */
  viewBox?: string;
}

const INK = '#4A4A4A';
const GREY = '#9B9B9B';
const PALE = '#D8D8D8';
const BLUE = '#17AAFF';
const GREEN = '#5FC329';
const ORANGE = '#FFA122';
const RED = '#FF5A5F';
const PINK = '#FF88D3';

const ARROW = '4 4 16 16';
const TICK = '3.5 3 18 18';
const CROSS = '3 3 18 18';

/** The pictograms, drawn in the colour that is asked for, or else in their own. */
export const glyphs = {
  duigou: { load: () => require('@tabler/icons-react-native/IconCheck').default, color: BLUE, viewBox: TICK },
  yuyueshijian: { load: () => require('@tabler/icons-react-native/IconClock').default, color: BLUE },
  require: { load: () => require('@tabler/icons-react-native/IconAsterisk').default, color: RED },
  fenxiang: { load: () => require('@tabler/icons-react-native/IconShare3').default, color: INK },
  tongyongtouxiang: { load: () => require('./marks/people').avatar, color: '#C2D9E5' },
  renlianshibie: { load: () => require('@tabler/icons-react-native/IconFaceId').default, color: INK },
  nan: { load: () => require('@tabler/icons-react-native/IconGenderMale').default, color: BLUE },
  nv: { load: () => require('@tabler/icons-react-native/IconGenderFemale').default, color: PINK },
  yixuanzhong: { load: () => require('./marks/choice').tickedBox, color: BLUE },
  weixuanzhong1: { load: () => require('@tabler/icons-react-native/IconSquare').default, color: PALE },
  youjiantou1: { load: () => require('@tabler/icons-react-native/IconArrowRight').default, color: GREY, viewBox: CROSS },
  xianshi: { load: () => require('@tabler/icons-react-native/IconEye').default, color: GREY },
  yincang: { load: () => require('@tabler/icons-react-native/IconEyeClosed').default, color: GREY },
  shoucang1: { load: () => require('@tabler/icons-react-native/IconStarFilled').default, color: INK },
  xiugaigongxiang: { load: () => require('@tabler/icons-react-native/IconFolderShare').default, color: INK },
  shengyin: { load: () => require('@tabler/icons-react-native/IconVolume').default, color: INK },
  jishitongxuntianjia: { load: () => require('@tabler/icons-react-native/IconCirclePlus').default, color: INK },
  yuyin: { load: () => require('./marks/chatBar').voice, color: INK },
  fasong: { load: () => require('./marks/chatBar').send, color: BLUE },
  biaoqing: { load: () => require('@tabler/icons-react-native/IconMoodSmile').default, color: INK },
  wenjian: { load: () => require('@tabler/icons-react-native/IconFolder').default, color: INK },
  shurubiaoqing: { load: () => require('./marks/chatBar').keyboard, color: INK },
  zhaopian: { load: () => require('@tabler/icons-react-native/IconPhoto').default, color: INK },
  paizhao: { load: () => require('@tabler/icons-react-native/IconCamera').default, color: INK },
  tianjia1: { load: () => require('@tabler/icons-react-native/IconCirclePlus').default, color: INK },
  saoyisao: { load: () => require('@tabler/icons-react-native/IconScan').default, color: INK },
  chuangjianqunliao: { load: () => require('@tabler/icons-react-native/IconMessage2Plus').default, color: INK },
  tianjiahaoyou1: { load: () => require('@tabler/icons-react-native/IconUserPlus').default, color: INK },
  tishi1: { load: () => require('@tabler/icons-react-native/IconBulb').default, color: ORANGE },
  rili1: { load: () => require('@tabler/icons-react-native/IconCalendarMonth').default, color: BLUE },
  yuyueriqi: { load: () => require('@tabler/icons-react-native/IconCalendarTime').default, color: BLUE },
  qianchu: { load: () => require('@tabler/icons-react-native/IconLogout').default, color: INK },
  qianru: { load: () => require('@tabler/icons-react-native/IconLogin2').default, color: INK },
  shishitongji: { load: () => require('@tabler/icons-react-native/IconActivity').default, color: BLUE },
  zhouyuetongji: { load: () => require('@tabler/icons-react-native/IconCalendarStats').default, color: BLUE },
  sousuo: { load: () => require('@tabler/icons-react-native/IconSearch').default, color: INK },
  weifenpei: { load: () => require('@tabler/icons-react-native/IconUserQuestion').default, color: ORANGE },
  weiqianyue: { load: () => require('@tabler/icons-react-native/IconFilePencil').default, color: ORANGE },
  yiqianyue: { load: () => require('@tabler/icons-react-native/IconFileCheck').default, color: BLUE },
  yifenpei: { load: () => require('@tabler/icons-react-native/IconUserCheck').default, color: BLUE },
  'weizhi-copy': { load: () => require('@tabler/icons-react-native/IconMapPin').default, color: BLUE },
  danxuanxuanzhong: { load: () => require('./marks/choice').chosenRadio, color: BLUE },
  huchu: { load: () => require('@tabler/icons-react-native/IconPhoneOutgoing').default, color: GREEN },
  huru: { load: () => require('@tabler/icons-react-native/IconPhoneIncoming').default, color: '#3296FA' },
  weixuanzhong: { load: () => require('@tabler/icons-react-native/IconCircle').default, color: PALE },
  gongnengmokuai: { load: () => require('@tabler/icons-react-native/IconLayoutGrid').default, color: BLUE },
  gongnengmingcheng: { load: () => require('@tabler/icons-react-native/IconTag').default, color: BLUE },
  fuzeren: { load: () => require('@tabler/icons-react-native/IconUserStar').default, color: ORANGE },
  gongxiangren: { load: () => require('@tabler/icons-react-native/IconUsers').default, color: ORANGE },
  xueyuanbianhao: { load: () => require('@tabler/icons-react-native/IconId').default, color: BLUE },
  kaoshi: { load: () => require('@tabler/icons-react-native/IconClipboardText').default, color: ORANGE },
  rongyu: { load: () => require('@tabler/icons-react-native/IconAward').default, color: INK },
  qiehuan: { load: () => require('@tabler/icons-react-native/IconArrowsExchange').default, color: INK },
  gongzuo: { load: () => require('@tabler/icons-react-native/IconBriefcase').default, color: BLUE },
  cuo: { load: () => require('@tabler/icons-react-native/IconCircleXFilled').default, color: RED },
  suo: { load: () => require('@tabler/icons-react-native/IconLockFilled').default, color: '#C8CDD6' },
  xuexi: { load: () => require('@tabler/icons-react-native/IconBook').default, color: GREEN },
  yiwancheng: { load: () => require('./marks/stamps').completed, color: GREEN },
  yiguoqi: { load: () => require('./marks/stamps').expired, color: GREY },
  xuanze: { load: () => require('@tabler/icons-react-native/IconCheck').default, color: GREEN, viewBox: TICK },
  duihao: { load: () => require('@tabler/icons-react-native/IconCheck').default, color: BLUE, viewBox: TICK },
  tongji: { load: () => require('@tabler/icons-react-native/IconChartPie').default, color: INK },
  wujiachangfuzeren: { load: () => require('./marks/duties').parents, color: PALE },
  wuxuekejiaoshi: { load: () => require('./marks/duties').teacher, color: PALE },
  wubanzufuzeren: { load: () => require('./marks/duties').group, color: PALE },
  youxuekejiaoshi: { load: () => require('./marks/duties').teacher, color: '#8F7BF2' },
  youjiachangfuzeren: { load: () => require('./marks/duties').parents, color: ORANGE },
  youbanzufuzeren: { load: () => require('./marks/duties').group, color: GREEN },
  youxueyuanfuzeren: { load: () => require('./marks/duties').student, color: BLUE },
  wuxueyuanfuzeren: { load: () => require('./marks/duties').student, color: PALE },
  guanbi: { load: () => require('@tabler/icons-react-native/IconX').default, color: INK, viewBox: ARROW },
  jian: { load: () => require('@tabler/icons-react-native/IconCircleMinus').default, color: RED },
  jia: { load: () => require('@tabler/icons-react-native/IconCirclePlus').default, color: BLUE },
  jiahao: { load: () => require('@tabler/icons-react-native/IconPlus').default, color: BLUE, viewBox: CROSS },
  tishi: { load: () => require('@tabler/icons-react-native/IconInfoCircle').default, color: GREY },
  gantanhao: { load: () => require('@tabler/icons-react-native/IconExclamationCircle').default, color: ORANGE },
  gengduo: { load: () => require('@tabler/icons-react-native/IconDots').default, color: INK },
  I: { load: () => require('@tabler/icons-react-native/IconInfoCircleFilled').default, color: ORANGE },
  zuojiantou: { load: () => require('@tabler/icons-react-native/IconChevronLeft').default, color: INK, viewBox: ARROW },
  youjiantou: { load: () => require('@tabler/icons-react-native/IconChevronRight').default, color: GREY, viewBox: ARROW },
  tianjia: { load: () => require('@tabler/icons-react-native/IconCircleDashedPlus').default, color: GREY },
  dianhua: { load: () => require('@tabler/icons-react-native/IconPhoneFilled').default, color: GREEN },
  bohao: { load: () => require('./marks/people').call, color: GREEN },
  gantan: { load: () => require('@tabler/icons-react-native/IconAlertCircleFilled').default, color: ORANGE },
  shoucang: { load: () => require('@tabler/icons-react-native/IconStar').default, color: GREY },
  xialajiantou1: { load: () => require('@tabler/icons-react-native/IconChevronDown').default, color: INK, viewBox: ARROW },
  shangjiantou: { load: () => require('@tabler/icons-react-native/IconChevronUp').default, color: INK, viewBox: ARROW },
  gengduo1: { load: () => require('@tabler/icons-react-native/IconDotsCircleHorizontal').default, color: INK },
  huifu: { load: () => require('@tabler/icons-react-native/IconRestore').default, color: INK },
  chongmingming: { load: () => require('@tabler/icons-react-native/IconForms').default, color: INK },
  shanchu1: { load: () => require('@tabler/icons-react-native/IconTrash').default, color: INK },
  quxiaoshoucang: { load: () => require('@tabler/icons-react-native/IconStarOff').default, color: INK },
  quanxuan: { load: () => require('@tabler/icons-react-native/IconListCheck').default, color: INK },
  quxiao: { load: () => require('@tabler/icons-react-native/IconCircleX').default, color: INK },
  search: { load: () => require('@tabler/icons-react-native/IconSearch').default, color: INK },
  zuzhijiagou: { load: () => require('@tabler/icons-react-native/IconSitemap').default, color: BLUE },
  xiugaifuzhi: { load: () => require('@tabler/icons-react-native/IconEdit').default, color: BLUE },
  tongguo: { load: () => require('./marks/choice').tickedDisc, color: GREEN },
  Groupfuzhi: { load: () => require('@tabler/icons-react-native/IconSortDescending').default, color: INK },
  jiluhui: { load: () => require('@tabler/icons-react-native/IconClipboardList').default, color: GREY },
  shezhi: { load: () => require('@tabler/icons-react-native/IconSettings').default, color: INK },
  chakanhui: { load: () => require('@tabler/icons-react-native/IconListSearch').default, color: GREY },
  Pathfuzhi: { load: () => require('@tabler/icons-react-native/IconFilter').default, color: INK },
  bianzufuzhi: { load: () => require('@tabler/icons-react-native/IconStack2').default, color: INK },
  shaohouchuli: { load: () => require('@tabler/icons-react-native/IconClockPause').default, color: INK },
} satisfies Record<string, Glyph>;
