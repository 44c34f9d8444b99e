export interface GoodsSort {
  id: string;
  tenantId: string;
  name: string;
}

export interface Goods {
  id: string;
  sortId: string;
  name: string;
  unit?: string;
  /** The usual price of a piece, in fen. */
  usualPrice: number;
  /** Nothing of it has ever been in a warehouse. */
  isNew?: boolean;
}

type GoodsPlan = [name: string, unit: string, usualPrice: number, isNew?: 'new'];

const plans: Record<string, Record<string, GoodsPlan[]>> = {
  t1: {
    教材讲义: [
      ['初三数学冲刺讲义', '本', 1850],
      ['初二物理同步练习', '本', 1680],
      ['中考英语词汇手册', '本', 1290],
      ['古诗文背诵默写本', '本', 980],
      ['化学方程式速查卡', '套', 650],
      ['2027年中考真题汇编（数学、物理、化学三科合订）', '本', 4580],
    ],
    文具用品: [
      ['橡皮', '块', 29],
      ['中性笔0.5mm', '支', 150],
      ['2B铅笔', '支', 80],
      ['白板笔（黑）', '支', 320],
      ['白板笔（红）', '支', 320],
      ['三角尺套装', '套', 560],
      ['错题本B5', '本', 450],
      ['便利贴', '包', 390],
    ],
    办公耗材: [
      ['复印纸A4(70g)', '箱', 12500],
      ['硒鼓CF218A', '个', 16800],
      ['文件袋', '包', 880],
      ['订书钉24/6', '盒', 210],
      ['五号电池', '节', 175],
      ['标签打印纸', '卷', 1350, 'new'],
    ],
    清洁用品: [
      ['抽纸', '提', 1990],
      ['洗手液500ml', '瓶', 1260],
      ['垃圾袋', '卷', 590],
      ['一次性纸杯', '包', 480],
      ['84消毒液', '瓶', 720],
    ],
    宣传物料: [
      ['招生折页', '份', 65],
      ['手提袋', '个', 230],
      ['易拉宝', '个', 8600],
      ['校区海报', '张', 420],
    ],
    奖品礼品: [
      ['进步之星奖状', '张', 55],
      ['保温杯', '个', 3900],
      ['积分兑换玩偶', '个', 2600],
      ['毕业纪念册', '本', 5500, 'new'],
    ],
    教学器材: [
      ['激光翻页笔', '支', 6900],
      ['分子结构模型', '套', 8800],
      ['教学圆规', '把', 1580],
      ['平板电脑支架', '个', 3250],
    ],
    待整理物品: [],
  },
  // Its warehouse is still empty.
  t2: {
    画材: [
      ['水彩纸8K', '包', 2800, 'new'],
      ['24色水粉颜料', '盒', 4600, 'new'],
    ],
    乐器配件: [['钢琴防尘罩', '个', 9900, 'new']],
  },
};

const KINDS = ['绘本', '积木', '餐具', '被褥', '毛巾', '画笔', '拼图', '跳绳', '水杯', '作业本', '彩纸', '奖章'];
const LINES = ['幼儿', '小学低年级', '小学高年级', '暑托班', '教师'];
const PER_SORT = [34, 33, 33];

/** A large chain has 2,000 items in 60 sorts. */
const largePlan = Object.fromEntries(
  LINES.flatMap((line) => KINDS.map((kind) => `${line}${kind}`)).map((sort, index) => [
    sort,
    Array.from({ length: PER_SORT[index % 3] }, (_, item): GoodsPlan => [`${sort}${item + 1}号`, '件', 350 + 45 * item]),
  ]),
);

export function createGoods() {
  const sorts: GoodsSort[] = [];
  const goods: Goods[] = [];
  for (const [tenantId, plan] of Object.entries({ ...plans, t4: largePlan }))
    Object.entries(plan).forEach(([name, items], index) => {
      const sortId = `${tenantId}-sort-${index + 1}`;
      sorts.push({ id: sortId, tenantId, name });
      items.forEach(([itemName, unit, usualPrice, isNew], item) =>
        goods.push({ id: `${sortId}-${item + 1}`, sortId, name: itemName, unit, usualPrice, isNew: !!isNew }),
      );
    });
  return { sorts, goods };
}
