import { ComponentName } from '../template';

const { GROUP: _, ...kinds } = ComponentName;

/** The kinds of entries that a record can show: those of the templates, and the number of its approval. */
export const FormComponentName = { ...kinds, PROC_ID: 'ProcId' } as const;

export type FormComponentName = (typeof FormComponentName)[keyof typeof FormComponentName];
