/** One person's time in the app, from one login page to the next. */
class Login {
  isOver = false;
}

let current = new Login();

/** The present login. Work that can outlast it keeps this object, and asks it before going on. */
export const currentLogin = () => current;

/** From now on nothing counts that the last login has begun, asked or kept. */
export function endLogin() {
  current.isOver = true;
  current = new Login();
}

export class LoginEnded extends Error {
  constructor() {
    super('The login has ended');
  }
}

/** Hands on the outcome of a call while the login lasts that made it. Nobody else may see a late answer. */
export async function duringLogin<Answer>(call: Promise<Answer>, login = current) {
  const settled = await call.then(
    (answer) => () => answer,
    (error) => () => {
      throw error;
    },
  );
  if (login.isOver) throw new LoginEnded();
  return settled();
}

/** Keeps something for as long as a login lasts: the next one gets its own. */
export function perLogin<Kept>(make: () => Kept) {
  const kept = new WeakMap<Login, Kept>();
  return () => {
    if (!kept.has(current)) kept.set(current, make());
    return kept.get(current)!;
  };
}
