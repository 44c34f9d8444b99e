/** Style of what is dragged with a finger inside a list that scrolls: phones leave that to the app. */
export const draggable: object | undefined = undefined;
