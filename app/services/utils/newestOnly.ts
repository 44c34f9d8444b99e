/** Replies can arrive out of order. Each load calls this and gets a function that tells whether it is still the newest one. */
export function newestOnly() {
  let started = 0;
  return () => {
    const own = ++started;
    return () => own === started;
  };
}
