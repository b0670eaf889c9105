/** A browser gets new code with the page. */
export const installUpdate = async (): Promise<void> => undefined;
