/** In browsers a wheel reports its value while it turns. */
export const stopWheels = () => {};
