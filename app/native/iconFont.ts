/** The component kit's icon font is part of the installed app. */
export const loadIconFont = async () => {};
