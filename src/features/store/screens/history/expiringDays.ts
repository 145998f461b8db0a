/** How far ahead the server looks for biscuits that expire. */
export const EXPIRING_DAYS = 30;
