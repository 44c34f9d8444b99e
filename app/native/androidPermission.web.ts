/** A browser asks when the thing itself is used. */
export const askPermission = async (_permission: string, _rationale?: object) => true;
