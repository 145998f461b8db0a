/** A text as the value of an HTML attribute in double quotes; none can end it. */
export const withinAttribute = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
