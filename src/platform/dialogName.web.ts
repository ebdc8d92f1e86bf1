/** The `ref` of something inside a sheet: a screen reader calls the sheet by its heading, or else by its first text or picture. */
export function nameDialog(inside: unknown) {
  const dialog = inside instanceof HTMLElement && inside.closest('[role=dialog], [aria-modal=true]');
  if (!dialog) return;
  const name = () => {
    const source = dialog.querySelector('[role=heading]') ?? dialog.querySelector('[dir=auto], img[alt]:not([alt=""])');
    const text = source?.getAttribute('alt') || source?.textContent;
    if (text && text !== dialog.getAttribute('aria-label')) dialog.setAttribute('aria-label', text);
  };
  name();
  // A sheet may load its content, or go on to its next step.
  const watch = new MutationObserver(name);
  watch.observe(dialog, { childList: true, characterData: true, subtree: true });
  return () => watch.disconnect();
}
