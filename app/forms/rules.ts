import { isEmpty } from '../services/utils/data';
import { MOBILE_NETWORK, RegExp as patterns } from '../services/utils/RegExp';

/** One test of a field's value: `required`, a `pattern` or a `validator`, and what to say when it fails. */
export interface Rule {
  required?: boolean;
  /** An empty value passes: only `required` asks for one. */
  pattern?: RegExp;
  /** Calls `report` once, with nothing when the value passes. */
  validator?: (rule: Rule, value: any, report: (fault?: string | Error) => void) => void;
  message?: string;
}

const { email, telephone, idCard } = patterns;

const multipleOf =
  (factor: number): Rule['validator'] =>
  (rule, value, report) =>
    value != null && Number(value) % factor === 0 ? report() : report(rule.message);

const zip = /^[1-9]\d{5}$/;
const zh = /^[\u4e00-\u9fa5]+$/m;
/** Uyghur and Tibetan names can contain a dot. */
const zhName = /^[\u4e00-\u9fa5][\u4e00-\u9fa5·•]{1,14}$/;
/** Written so that each text can match in one way only. Otherwise checking a long wrong text would freeze the app. */
const url = /^https?:\/\/([\w-]+(\.[\w-]+)*\.?)?(:\d+)?(\/(\.?\??=?&?[\w-]((\??\.\??|\?{0,2})=?&?[\w-])*\??)?)*$/i;
/** Also with a dialling prefix, and in the groups that the phone input writes. */
const mobilePhone = new RegExp(`^(0|86|17951)?${MOBILE_NETWORK}\\s?\\d{4}\\s?\\d{4}$`);
const phone = new RegExp(`${mobilePhone.source}|${telephone.source}`);
/** A date that exists, perhaps with a time after it. Year, month and day have the same separator between them, or none. */
const date =
  /^(?:(?:1[6-9]|[2-9]\d)\d{2}([-/.]?)(?:(?:0?[1-9]|1[0-2])\1(?:0?[1-9]|1\d|2[0-8])|(?:0?[13-9]|1[0-2])\1(?:29|30)|(?:0?[13578]|1[02])\1(?:31))|(?:(?:1[6-9]|[2-9]\d)(?:0[48]|[2468][048]|[13579][26])|(?:16|[2468][048]|[3579][26])00)([-/.]?)0?2\2(?:29))(\s+([01]\d:|2[0-3]:)?[0-5]\d:[0-5]\d)?$/;
const decimal = /^[+-]?\d+(\.\d+)?$/;
const money = /^[+-]?\d+(\.\d{1,2})?$/;
const signedInteger = /^[+-]?\d+$/;
const twoTimes = /^([02468]|[13579]+[02468])*$/;
const threeTimes = /^([0369]|[258][0369]*[147]|([147]|[258][0369]*[258])([0369]|[147][0369]*[258])*([258]|[147][0369]*[147]))*$/;

/** The rules that a control can be given by name. */
const ruleTable = {
  required: { required: true, message: '该字段是必填字段' },
  zip: { pattern: zip, message: '该字段不是合法的邮编格式' },
  email: { pattern: email, message: '该字段不是合法的邮箱格式' },
  zh: { pattern: zh, message: '该字段不是合法的中文字符串' },
  zhName: { pattern: zhName, message: '该字段不是合法的中文名' },
  url: { pattern: url, message: '该字段不是合法的url' },
  phone: { pattern: phone, message: '该字段不是有效的电话号' },
  mobilePhone: { pattern: mobilePhone, message: '该字段不是有效的手机号' },
  telephone: { pattern: telephone, message: '该字段不是有效的固话号' },
  idCard: { pattern: idCard, message: '该字段不是合法的身份证格式' },
  date: { pattern: date, message: '该字段不是合法的日期格式' },
  money: { pattern: money, message: '该字段不是合法的金额' },
  decimalPoint: { pattern: /^(?!.*\.\d{3})/, message: '最多可输入两位小数' },
  number: { pattern: signedInteger, message: '该字段不是合法的数字' },
  integer: { pattern: signedInteger, message: '该字段不是合法的整型数字' },
  floating: { pattern: decimal, message: '该字段不是合法的浮点型数字' },
  twoTimes: { pattern: twoTimes, message: '该字段值必须是2的倍数' },
  threeTimes: { pattern: threeTimes, message: '该字段值必须是3的倍数' },
  fourTimes: { validator: multipleOf(4), message: '该字段必须是4的倍数' },
  fiveTimes: { validator: multipleOf(5), message: '该字段必须是5的倍数' },
  sixTimes: { validator: multipleOf(6), message: '该字段必须是6的倍数' },
} satisfies Record<string, Rule>;

type RuleName = keyof typeof ruleTable;

/** Names of rules, rules of the caller's own, or a named rule under another message. */
export type RuleList = (RuleName | Rule | { type: RuleName; message?: string })[];

/** The rules of a field that has to be filled in. */
export const required = (message: string): Rule[] => [{ required: true, message }];

export const getRules = (rules: RuleList = []): Rule[] =>
  rules.map((rule) => {
    if (typeof rule === 'string') return ruleTable[rule];
    if (!('type' in rule)) return rule;
    const named: Rule = ruleTable[rule.type];
    return { ...named, message: rule.message ?? named.message };
  });

/** What hosts and templates make rules of. */
export const Rules = {
  zh,
  zhName,
  url,
  phone,
  date,
  money,
  idCard: { pattern: idCard, message: '请输入正确的身份证号' },
  mobilePhone: { pattern: mobilePhone, message: '请输入正确的电话号码' },
  telephone: { pattern: telephone, message: '请输入正确的固话号码' },
  zip: { pattern: zip, message: '请输入正确邮政编码' },
  email: { pattern: email, message: '请输入正确的邮箱号码' },
  number: { pattern: /^\d+$/, message: '请输入数字' },
  integer: { pattern: signedInteger, message: '请输入整数' },
  floating: { pattern: decimal, message: '请输入数字' },
  twoTimes,
  threeTimes,
  fourTimes: multipleOf(4)!,
  fiveTimes: multipleOf(5)!,
  sixTimes: multipleOf(6)!,
};

function fails(rule: Rule, value: unknown) {
  if (rule.required && isEmpty(value)) return true;
  // `search` ignores `lastIndex`, which `test` would use with a global pattern.
  return !!rule.pattern && !isEmpty(value) && String(value).search(rule.pattern) < 0;
}

/** The message of the first rule that a value breaks, or nothing. */
export function firstFailure(rules: Rule[], value: unknown) {
  for (const rule of rules) {
    if (fails(rule, value)) return rule.message ?? '';
    let fault: string | Error | undefined;
    rule.validator?.(rule, value, (reported) => (fault = reported));
    if (fault !== undefined) return rule.message ?? (fault instanceof Error ? fault.message : fault);
  }
}
