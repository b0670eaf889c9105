/** A browser has no encrypted storage. The session store at least ends with the tab. */
export const getSecret = (key: string): string | null => sessionStorage.getItem(key);

export const setSecret = (key: string, value: string): void => sessionStorage.setItem(key, value);

export const removeSecret = (key: string): void => sessionStorage.removeItem(key);
