/** A browser is brought up to date by loading the page again. */
export async function openStorePage(): Promise<boolean> {
  window.location.reload();
  return true;
}
