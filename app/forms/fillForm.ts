import type { FormObject, FormValues } from './FormObject';

/** Fills a form in a unit test, which draws no rows: they begin with the initial values, and then somebody enters others. */
export function fillForm(form: FormObject, initial: FormValues, entered: FormValues = {}) {
  for (const id of Object.keys({ ...initial, ...entered })) form.bindField(id, { initialValue: initial[id], rules: [] });
  for (const [id, value] of Object.entries(entered)) form.enter(id, value);
  return form;
}
