export const isEmail = (text: string) => /^[\w.-]+@(?:[\w-]+\.)+[\w-]{2,4}$/.test(text);

/** Whatever stands before the first at sign, at the given domain. */
export const completeEmail = (text: string, domain: string) => `${text.split('@')[0]}@${domain}`;
