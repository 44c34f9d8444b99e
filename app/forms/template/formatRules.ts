import { type Rule, Rules } from '../rules';

/** A currency sign, then digits in which single commas may stand. */
const money = /^[$¢£¤€¥₱₹￥]\s*\d+(,\d+)*,?(\.\d*)?\s*$/;

/** One rule for each input format, and some that no format names. */
export const rules = {
  required: { required: true, message: '该字段是必填字段' },
  zip: { pattern: Rules.zip.pattern, message: '请输入6位邮政编码' },
  email: { pattern: Rules.email.pattern, message: '请输入正确的邮箱号码' },
  zh: { pattern: Rules.zh, message: '该字段不是合法的中文字符串' },
  zhName: { pattern: Rules.zhName, message: '该字段不是合法的中文名' },
  url: { pattern: Rules.url, message: '该字段不是合法的url' },
  phone: { pattern: Rules.phone, message: '该字段不是有效的电话号' },
  mobilePhone: { pattern: Rules.mobilePhone.pattern, message: '请输入11位手机号码' },
  telephone: { pattern: Rules.telephone.pattern, message: '该字段不是有效的固话号' },
  idCard: { pattern: Rules.idCard.pattern, message: '请输入正确的身份证号' },
  money: { pattern: money, message: '该字段不是有效货币格式' },
  date: { pattern: Rules.date, message: '该字段不是合法的日期格式' },
  number: { pattern: Rules.number.pattern, message: '该字段不是合法的数字' },
  integer: { pattern: Rules.integer.pattern, message: '该字段不是合法的整型数字' },
  floatingNumber: { pattern: /^\d+((?!\d).\d+)?$/, message: '该字段不是合法的浮点型数字' },
  twoTimes: { pattern: Rules.twoTimes, message: '该字段值必须是2的倍数' },
  threeTimes: { pattern: Rules.threeTimes, message: '该字段值必须是3的倍数' },
  fourTimes: { pattern: /^([048]|\d*([02468][048]|[13579][26]))?$/, message: '该字段必须是4的倍数' },
  fiveTimes: { pattern: /^(\d*[05])?$/, message: '该字段必须是5的倍数' },
  decimalPoint: { pattern: /^\d+(.\d{0,2})?$/, message: '最多可输入两位小数' },
  numPoint: { pattern: /^[+-]?\d*\.?\d{0,3}$/, message: '最多可输入三位小数' },
} satisfies Record<string, Rule>;
