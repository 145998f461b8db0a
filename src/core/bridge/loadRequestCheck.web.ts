/** Most users never open a page that asks for anything: browsers load the checks when one does. */
export const loadRequestCheck = async () => (await import('./requestSchemas')).checkRequestData;
