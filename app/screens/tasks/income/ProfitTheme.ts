import type { IconName } from '../../../ui/icons';
import { ProfitType } from './api';

interface ProfitLook {
  uint: string;
  /** Above the grand total. */
  titleUint: string;
  startColor: string;
  endColor: string;
  icon: IconName;
}

const looks: Record<ProfitType, ProfitLook> = {
  [ProfitType.MONEY]: { uint: '元', titleUint: '总金额(元)', startColor: '#8799FF', endColor: '#415DFF', icon: 'profitMoney' },
  [ProfitType.EXPERIENCE]: { uint: '经验', titleUint: '总经验额', startColor: '#FFB41C', endColor: '#FF7700', icon: 'profitExperience' },
  [ProfitType.INTEGRAL]: { uint: '积分', titleUint: '总积分额', startColor: '#8E5BFC', endColor: '#6D48FD', icon: 'profitPoints' },
  [ProfitType.PRESTIGE]: { uint: '声望', titleUint: '总声望额', startColor: '#FF777E', endColor: '#F9455F', icon: 'profitPrestige' },
};

/** How each kind of income looks. */
export const ProfitTheme = {
  getUint: (profitType: ProfitType): Partial<ProfitLook> => looks[profitType] ?? {},
  getStatusBarColor: (profitType: ProfitType) => looks[profitType]?.startColor ?? '',
};
