import dayjs from 'dayjs';
import { action, computed, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { AddressBookApi, type Option } from '../../../services/contacts/AddressBookApi';
import { GradeApi, type GradeOption } from '../../../services/students/gradesAndRights';
import { LockStatus } from '../../../services/timetables/WeekRecord';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { LazyRequest } from '../../../ui/loading/attempt';
import { lookAtWeek } from '../repetition';
import type { PersonRange, SlotRuleRequest } from './api';
import { ruleBook, type SlotParams } from './ruleBook';

export interface EditParams extends SlotParams {
  sequence: number;
}

interface Choice extends Option {
  checked: boolean;
}

export interface ClassSize {
  /** Tells the rows apart when one above is deleted. */
  key: number;
  min?: number;
  max?: number;
  errorText?: string;
}

export const MOST_SIZES = 5;
const MOST_PEOPLE = 9999;
const MISSING = '请输入班组人数范围';

/** A whole number as it was typed or pasted, such as "1,500"; nothing where there is none. */
export function readWhole(text: string) {
  const number = Number.parseInt(text.replace(/[\s,，]/g, ''), 10);
  return Number.isNaN(number) ? undefined : number;
}

/** What is wrong with a row in which one of the two numbers has just been typed. */
function errorOf({ min, max }: ClassSize, typed: 'min' | 'max') {
  const [own, other] = typed === 'min' ? [min, max] : [max, min];
  if (!other || own === undefined) return MISSING;
  if (min! > max!) return '结束人数不得小于起始人数';
  if (min! <= 0 || max! > MOST_PEOPLE) return '人数必须介于1~9999之间';
  return undefined;
}

const toggle = <Item extends Choice>(choices: Item[] | undefined, value: string) =>
  choices?.map((choice) => (choice.value === value ? { ...choice, checked: !choice.checked } : choice));

const unchecked = <Item extends Option>(choices?: Item[]) => choices?.map((choice) => ({ ...choice, checked: false }));

const chosenLabels = (choices?: Choice[]) => choices?.filter(({ checked }) => checked).map(({ label }) => label);

/** The first rule of a slot. */
export class PreScheduleEditStore {
  /** Missing until they have loaded. */
  @observable.ref accessor grades: (GradeOption & Choice)[] | undefined;
  @observable.ref accessor subjects: Choice[] | undefined;
  @observable.ref accessor classSizes: ClassSize[] = [];
  @observable accessor lock = false;
  private nextKey = 0;

  constructor(private readonly params: EditParams) {}

  @computed get reqParams(): SlotRuleRequest {
    const { date, sequence } = this.params;
    const ranges = this.classSizes.flatMap(({ min, max }): PersonRange[] =>
      min === undefined || max === undefined ? [] : [{ personMin: min, personMax: max }],
    );
    return {
      status: this.lock ? LockStatus.lock : LockStatus.unLock,
      date: dayjs(date).toDate(),
      sequence,
      grades: chosenLabels(this.grades),
      subjects: chosenLabels(this.subjects),
      ...(this.classSizes.length && { studentGroup: ranges }),
    };
  }

  @computed get hasSameClassSize() {
    const ranges = this.classSizes.filter(({ min }) => min !== undefined).map(({ min, max }) => `${min}-${max}`);
    return new Set(ranges).size < ranges.length;
  }

  @computed get hasIllegalClassSize() {
    return this.classSizes.some(({ min, max }) => !min || !max || min < 1 || max > MOST_PEOPLE || min > max);
  }

  isParamsEmpty = () => {
    const { status, grades, subjects, studentGroup } = this.reqParams;
    return !status && !grades?.length && !subjects?.length && !studentGroup?.length;
  };

  /** Whether something would be lost. */
  get isHalfFilled() {
    return !this.isParamsEmpty() || this.classSizes.some(({ min, max }) => min !== undefined || max !== undefined);
  }

  fetchSubjectsAndGrades = () =>
    LazyRequest(
      async () => this.setChoices(...(await Promise.all([AddressBookApi.getParentConst('subject'), GradeApi.getGradeList()]))),
      '加载中...',
    );

  @action private setChoices(subjects: Option[], grades: GradeOption[]) {
    this.subjects = unchecked(subjects);
    this.grades = unchecked(grades);
  }

  @action.bound checkGradeById(id: string) {
    this.grades = toggle(this.grades, id);
  }

  @action.bound checkSubjectById(name: string) {
    this.subjects = toggle(this.subjects, name);
  }

  /** A locked slot takes no lessons, so everything else that was chosen is cleared. */
  @action.bound setLock(lock: boolean) {
    if (lock) this.clearSelection();
    this.lock = lock;
  }

  @action.bound clearSelection() {
    this.lock = false;
    this.grades = unchecked(this.grades);
    this.subjects = unchecked(this.subjects);
    this.classSizes = [];
  }

  @action.bound addClassSize() {
    this.classSizes = [...this.classSizes, { key: this.nextKey++, errorText: MISSING }];
  }

  @action.bound delClassSizeItem(index: number) {
    this.classSizes = this.classSizes.filter((_, place) => place !== index);
  }

  setClassMin = (min: number | undefined, index: number) => this.setBound(index, 'min', min);

  setClassMax = (max: number | undefined, index: number) => this.setBound(index, 'max', max);

  @action private setBound(index: number, typed: 'min' | 'max', value?: number) {
    const size = { ...this.classSizes[index], [typed]: value };
    this.classSizes = this.classSizes.map((old, place) => (place === index ? { ...size, errorText: errorOf(size, typed) } : old));
  }

  onSubmit = async () => {
    const { goBack } = screenInFront();
    if (this.hasSameClassSize) return ModalAlert({ type: ModalType.onlyOne, content: '班组人数范围不能一样哦！' });
    if (this.hasIllegalClassSize) return;
    const { teacherId, date, sequence } = this.params;
    const once = { subject: `slot rule ${teacherId} ${date} ${sequence}`, look: () => lookAtWeek(date, 0, teacherId) };
    const set = () => ruleBook(this.params).set(this.reqParams);
    if (this.isParamsEmpty() || (await tryOrAlert('数据加载中...', set, undefined, once)) === 'done') goBack();
  };
}
