/** The extensions of the pictures that the app shows itself. */
export const IMAGE_TYPES: readonly string[] = ['jpg', 'jpeg', 'png', 'gif'];

/** In lower case; a name without a dot counts as an extension as a whole. */
export const getFileExtension = (name: string): string =>
  name.trim().toLowerCase().split('.').at(-1) ?? '';

export const isImage = (name: string): boolean => IMAGE_TYPES.includes(getFileExtension(name));

export const parseFileNameFromPath = (path: string): string => path.split('/').at(-1) ?? '';
