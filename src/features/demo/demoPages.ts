import type { ComponentType } from 'react';

export type DemoPages = Readonly<Record<string, ComponentType>>;

/** A page enters the gallery by its file alone: the file and what it exports have the page's name. */
function collect(files: ReturnType<typeof require.context>): DemoPages {
  return Object.fromEntries(
    files.keys().map((path) => {
      const name = path.replace(/^.*\/|\.tsx$/g, '');
      const page = files<Record<string, ComponentType>>(path)[name];
      if (!page) throw new Error(`${path} does not export ${name}.`);
      return [name, page];
    }),
  );
}

export const componentsDemoPages = collect(require.context('./pages/components', false, /\.tsx$/));
export const modulesDemoPages = collect(require.context('./pages/modules', false, /\.tsx$/));
export const othersDemoPages = collect(require.context('./pages/others', false, /\.tsx$/));

/** Parts of the kit that have joined since, and what `npm run measure` scrolls. */
export const moreDemoPages = collect(require.context('./pages/more', false, /\.tsx$/));

export const demoPages: DemoPages = {
  ...componentsDemoPages,
  ...modulesDemoPages,
  ...othersDemoPages,
};
