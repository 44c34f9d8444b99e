/** Browsers ask by themselves on first use. */
export const askPermission = async (_permission: string, _rationale?: object) => true;
