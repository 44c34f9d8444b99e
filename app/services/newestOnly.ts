/** Replies can overtake each other: each load gets a function that tells whether no newer one has begun since. */
export function newestOnly() {
  let started = 0;
  return () => {
    const own = ++started;
    return () => own === started;
  };
}
