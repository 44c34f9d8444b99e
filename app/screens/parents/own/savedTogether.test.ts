import { connectSandbox } from '../../../../sandbox/inProcess';
import type { FormValues } from '../../../forms/FormObject';
import { ParentApi } from '../../../services/parents/ParentApi';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { InformationStore } from './InformationStore';
import { IntentionStore } from './IntentionStore';

const { signIn, world } = connectSandbox();
const family = world.school.families.find(({ owner }) => owner === 'u0011')!;

beforeAll(async () => {
  await signIn(11);
  await StorageHelper.set('orgId', family.orgId);
});

/** Opens an editor on the parent, with what stands in its form at first. */
async function open<Store extends InformationStore | IntentionStore>(store: Store, initial: FormValues) {
  const { form } = store;
  for (const [id, initialValue] of Object.entries(initial)) form.bindField(id, { initialValue, rules: [] });
  if (store instanceof InformationStore) await store.load();
  return { store, form };
}

test('two colleagues who edit one parent keep what the other one has changed', async () => {
  const rows = { name: '', backPhones: [], address: '', workName: '', position: '', edu: undefined, degree: undefined, mark: '' };
  const [one, other] = [await open(new InformationStore(family.id), rows), await open(new InformationStore(family.id), rows)];
  one.form.enter('address', '新华路8号');
  one.form.enter('edu', ['硕士']);
  await one.store.submit();
  other.form.enter('mark', '周末有空');
  other.form.enter('position', '');
  await other.store.submit();
  expect(family).toMatchObject({ address: '新华路8号', edu: '硕士', note: '周末有空' });
});

test('both can add a number at the same time', async () => {
  family.backPhones = [{ name: '备用电话1', phone: '13700137000' }];
  const rows = { name: '', backPhones: family.backPhones };
  const [one, other] = [await open(new InformationStore(family.id), rows), await open(new InformationStore(family.id), rows)];
  const add = (phone: string) => [...rows.backPhones, { name: '备用电话2', phone }];
  one.form.enter('backPhones', add('13700137001'));
  await one.store.submit();
  other.form.enter('backPhones', add('13700137002'));
  await other.store.submit();
  expect(family.backPhones).toEqual(['0', '1', '2'].map((end) => ({ name: `备用电话${Number(end) + 1}`, phone: `1370013700${end}` })));
});

test('the same holds for what a parent looks for, also if nobody has asked yet', async () => {
  family.consultationIntention = {};
  const rows = {
    stuSchool: undefined,
    intentionGrade: undefined,
    intentionSubjects: [],
    coachingPurposes: [],
  };
  const [one, other] = [await open(new IntentionStore(family.id), rows), await open(new IntentionStore(family.id), rows)];
  one.form.enter('intentionGrade', ['高二']);
  await one.store.submit();
  other.form.enter('stuSchool', '育才小学');
  other.form.enter('intentionSubjects', [{ label: '数学', value: '数学' }]);
  await other.store.submit();
  expect(family.consultationIntention).toMatchObject({ stuSchool: '育才小学', intentionGrade: '高二', intentionSubjects: ['数学'] });
});

test('of what a parent looks for, only what is known is sent', async () => {
  const before = { stuSchool: '育才小学', intentionSubjects: ['数学'] };
  family.consultationIntention = { ...before, coachingPurposes: [] };
  const { store, form } = await open(new IntentionStore(family.id, before), { intentionSubjects: [{ label: '数学', value: '数学' }] });
  const save = jest.spyOn(ParentApi, 'updateConsultIntention');
  form.enter('intentionSubjects', []);
  await store.submit();
  expect(save.mock.lastCall![1]).toEqual({ stuSchool: '育才小学' });
});
