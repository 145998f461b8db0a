import { getLinkingURL } from 'expo-linking';

/** The link that opened the app, as the system handed it over. */
export const openingLink: string | undefined = getLinkingURL() ?? undefined;
