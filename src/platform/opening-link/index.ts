import { clearInitialURL, getLinkingURL } from 'expo-linking';

/** The link that opened the app, as the system handed it over. */
export const openingLink: string | undefined = getLinkingURL() ?? undefined;

/** Phones hand the link to the restarted app again. */
export const keepOpeningLink = () => undefined;

/** Before a restart of an app that has been to its link: it would go there once more. */
export const forgetOpeningLink = () => clearInitialURL();
