type Simple = string | number | boolean | Date | null | undefined | ((...args: any[]) => unknown);
/** How deep a reply is looked through; trees have no end. */
type Deeper = [never, 0, 1, 2, 3, 4];

/** The names of the lists that a reply has according to its type. */
type PromisedLists<Reply, Depth extends number = 5> = [Depth] extends [never]
  ? never
  : Reply extends Simple
    ? never
    : Reply extends readonly (infer Row)[]
      ? PromisedLists<Row, Depth>
      : {
          [Key in keyof Reply]-?:
            (Reply[Key] extends readonly unknown[] ? Key : never) | PromisedLists<Exclude<Reply[Key], undefined>, Deeper[Depth]>;
        }[keyof Reply];

/**
 * The path of a call with this reply. The platform leaves out lists that are empty: a reply whose type promises one takes no path. Make that
 * list optional, and the compiler names every place that forgets it.
 */
export type PathTo<Reply> = 0 extends 1 & Reply
  ? string
  : unknown extends Reply
    ? string
    : [PromisedLists<Reply>] extends [never]
      ? string
      : { 'Lists that can be missing': PromisedLists<Reply> };
