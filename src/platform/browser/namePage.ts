const { title: app } = document;

/** The name that the browser shows for the page, and a screen reader says first. */
export function namePage(heading?: string | null) {
  const title = heading && heading !== app ? `${heading} | ${app}` : app;
  if (document.title !== title) document.title = title;
}
