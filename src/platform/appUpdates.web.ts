/** A browser gets new code with the page. */
export const installUpdate = async (): Promise<void> => undefined;

export const readInstalledUpdate = (): { version?: string; label?: string } | undefined =>
  undefined;
