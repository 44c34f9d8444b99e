/** In a browser a wheel tells its choice while it turns. */
export const stopWheels = () => {};
