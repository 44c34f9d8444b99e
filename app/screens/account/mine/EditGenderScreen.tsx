/** Kept for its route: the gender is chosen in the list of the user's own facts. */
export const EditGenderScreen = () => null;
