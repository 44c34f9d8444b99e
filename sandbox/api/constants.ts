import type { Constants, DictionaryType, Region } from '../../app/services/contacts/AddressBookApi';
import { type Call, type Endpoints, Refused } from './endpoint';

type Regions = Record<string, Record<string, string>>;

const regions: Regions = {
  北京市: { 北京市: '东城区 西城区 朝阳区 丰台区 石景山区 海淀区 通州区 顺义区 昌平区 大兴区' },
  天津市: { 天津市: '和平区 河东区 河西区 南开区 河北区 红桥区 滨海新区' },
  上海市: { 上海市: '黄浦区 徐汇区 长宁区 静安区 普陀区 虹口区 杨浦区 闵行区 宝山区 浦东新区' },
  江苏省: {
    南京市: '玄武区 秦淮区 建邺区 鼓楼区 栖霞区 江宁区',
    苏州市: '姑苏区 虎丘区 吴中区 相城区 吴江区 昆山市',
  },
  浙江省: {
    杭州市: '上城区 拱墅区 西湖区 滨江区 萧山区 余杭区',
    宁波市: '海曙区 江北区 北仑区 镇海区 鄞州区',
  },
  广东省: {
    不限: '',
    广州市: '不限 越秀区 海珠区 荔湾区 天河区 白云区 黄埔区 番禺区',
    深圳市: '福田区 罗湖区 南山区 盐田区 宝安区 龙岗区 不限',
    东莞市: '',
  },
  四川省: {
    成都市: '锦江区 青羊区 金牛区 武侯区 成华区 双流区',
    绵阳市: '涪城区 游仙区 安州区',
  },
  新疆维吾尔自治区: { 乌鲁木齐市: '天山区 沙依巴克区 新市区 水磨沟区' },
};

const region = (name: string, children?: Region[]): Region => ({ label: name, value: name, children });

const values = (text: string) => text.split(' ').map((value) => ({ value }));

const constants: Constants = {
  tenantSize: ['1-50人', '51-200人', '201-500人', '501-1000人', '1000人以上'].map((value, index) => ({ key: String(index + 1), value })),
  edu: values('初中 高中 中专 大专 本科 硕士 博士'),
  degree: values('无 学士 硕士 博士'),
  area: Object.entries(regions).map(([province, cities]) =>
    region(
      province,
      Object.entries(cities).map(([city, districts]) =>
        region(city, districts ? districts.split(' ').map((district) => region(district)) : undefined),
      ),
    ),
  ),
};

const dictionaries: Record<DictionaryType, string> = {
  subject: '语文 数学 英语 物理 化学 生物 历史 地理 政治',
  parent_transfer: '员工离职 岗位调整 校区变更 家长要求',
  discard_reason: '无辅导需求 价格过高 距离太远 已报其他机构 联系不上',
};

/** What the platform fixes for every screen. */
export const platformConstants: Endpoints = {
  'GET api/pub/common/const'({ query }: Call<unknown, { constKey: keyof Constants }>) {
    if (!Object.hasOwn(constants, query.constKey)) throw new Refused('该常量不存在');
    return constants[query.constKey];
  },

  'GET api/common/dictionaries'({ query }: Call<unknown, { type: DictionaryType }>) {
    if (!Object.hasOwn(dictionaries, query.type)) throw new Refused('该字典不存在');
    return dictionaries[query.type].split(' ').map((name) => ({ name }));
  },
};
