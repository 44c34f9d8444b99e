/** Only keeps the route alive: the gender is chosen on the profile screen. */
export const EditGenderScreen = () => null;
