/** On phones the icon font is part of the installed app. */
export const loadIconFont = async () => {};
