import { SplitLineContentShowUI, SplitLineType } from './SplitLine';
import { TextContentShowUI } from './TextContentShowUI';

/** A label with its text, or a line with the title of what follows. */
export type SuiteRow = [label: string, text: string] | { line: string };

export const SuiteRows = ({ rows }: { rows: SuiteRow[] }) =>
  rows.map((row, index) =>
    Array.isArray(row) ? (
      <TextContentShowUI key={index} label={row[0]} value={row[1]} />
    ) : (
      <SplitLineContentShowUI key={index} lineType={SplitLineType.SOLID} label={row.line} />
    ),
  );

const line: SuiteRow = { line: '' };

/** The rows of every entry, with a line between one and the next. */
export const groupsOf = <Entry,>(entries: Entry[], rowsOf: (entry: Entry) => SuiteRow[]) =>
  entries.flatMap((entry, index) => (index ? [line, ...rowsOf(entry)] : rowsOf(entry)));
