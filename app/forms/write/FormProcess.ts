import { action, comparer, computed, observable, reaction } from 'mobx';
import type { FilledValue, PlannedTask, ProcessField } from '../../services/approvals/FormApi';
import { tellRefusal } from '../../services/http/tellRefusal';
import type { Person } from '../controls/VkContact';
import type { FormItem } from '../DynamicForm';
import type { FormObject, FormValues } from '../FormObject';
import { heldBy, isFilled } from '../record/storedValues';

/** The process is asked for when the user has stopped typing for this long. */
const REST = 400;

const idOf = ({ props }: FormItem) => [props.id].flat()[0];

/** Whether the user may change who gets a copy in this step. */
const isOpen = ({ taskType, chooseCopyer }: PlannedTask) => taskType === 'copy' && !!chooseCopyer;

const copiesOf = (tasks: PlannedTask[]) =>
  tasks.filter(isOpen).flatMap(({ candidateList = [] }) => candidateList.map(({ userId, userName }) => ({ userId, name: userName })));

const without = <One extends { userId: string }>(persons: One[], others: { userId: string }[]) =>
  persons.filter(({ userId }) => !others.some((other) => other.userId === userId));

interface FormProcessOptions {
  items: FormItem[];
  /** The fields whose values choose the persons. */
  fields: ProcessField[];
  ask: (formValue: FilledValue[]) => Promise<{ flowTaskList?: PlannedTask[] }>;
  /** The steps with which the form was filled in before. */
  earlier?: PlannedTask[];
}

/** Who decides on a form while it is filled in. */
export class FormProcess {
  @observable.ref private accessor planned: PlannedTask[] = [];
  /** The user's changes to the copies. They are kept when another process comes. */
  @observable.ref private accessor added: Person[] = [];
  @observable.ref private accessor removed: Person[] = [];

  private readonly deciding: FormItem[];
  private earlier?: Person[];
  private newest?: { key: string; reply: Promise<boolean> };

  constructor(private readonly options: FormProcessOptions) {
    const ids = options.fields.map(({ id }) => id);
    this.deciding = options.items.filter((item) => ids.includes(idOf(item)));
    const { earlier = [] } = options;
    if (earlier.some(isOpen)) this.earlier = copiesOf(earlier);
  }

  @computed get tasks(): PlannedTask[] {
    return this.planned.map((task) => {
      if (!isOpen(task)) return task;
      const named = without(task.candidateList ?? [], this.removed);
      const added = without(this.added, named);
      return { ...task, candidateList: [...named, ...added.map(({ userId, name }) => ({ userId, userName: name }))] };
    });
  }

  get copies(): Person[] {
    return [...new Map(copiesOf(this.tasks).map((person) => [person.userId, person])).values()];
  }

  /** Another process may have come while the copies were chosen: what counts is the difference to those shown at first. */
  @action.bound changeCopies(before: Person[], persons: Person[] = []) {
    const added = without(persons, before);
    const removed = without(before, persons);
    this.added = [...without(this.added, [...removed, ...added]), ...added];
    this.removed = [...without(this.removed, [...added, ...removed]), ...removed];
  }

  /** Keeps the process up to date with what is entered, until the returned function is called. */
  follow(form: FormObject) {
    return reaction(
      () => this.valuesOf((id) => form.getFieldValue(id)),
      () => this.show(form.getFieldsValue()),
      { delay: REST, equals: comparer.structural, fireImmediately: true },
    );
  }

  /** Asks for the process again although the form is the same: the people who decide may have changed. */
  askAgain(values: FormValues) {
    this.newest = undefined;
    this.show(values);
  }

  private show(values: FormValues) {
    if (this.isDecided(values)) void this.tasksFor(values);
    else this.forget();
  }

  /** Resolves with the steps that belong to these values; with nothing when the platform could not tell. */
  async tasksFor(values: FormValues) {
    const key = JSON.stringify(this.valuesOf((id) => values[id]));
    if (this.newest?.key !== key) this.newest = { key, reply: this.request(key, values) };
    return (await this.newest.reply) ? this.tasks : undefined;
  }

  private valuesOf(valueOf: (id: string) => unknown) {
    return this.deciding.map(({ props }) => [props.id].flat().map(valueOf));
  }

  /** Optional fields may be empty: the platform's process has a branch for that. */
  private isDecided(values: FormValues) {
    return this.deciding.every((item) => !item.props.required || isFilled(item, values));
  }

  private async request(key: string, values: FormValues) {
    const isNewest = () => this.newest?.key === key;
    try {
      const { flowTaskList } = await this.options.ask(this.options.items.map((item) => ({ id: idOf(item), value: heldBy(item, values) })));
      if (isNewest()) this.setPlanned(flowTaskList ?? []);
      return isNewest();
    } catch (error) {
      if (isNewest()) this.newest = undefined;
      tellRefusal(error);
      return false;
    }
  }

  @action private setPlanned(tasks: PlannedTask[]) {
    this.planned = tasks;
    if (!this.earlier || !tasks.some(isOpen)) return;
    this.changeCopies(copiesOf(tasks), this.earlier);
    this.earlier = undefined;
  }

  @action private forget() {
    this.newest = undefined;
    this.planned = [];
  }
}
