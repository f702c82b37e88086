/** The device's own font; a browser needs its name. */
export const textFont: string | undefined = undefined;
