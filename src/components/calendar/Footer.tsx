/** The place below the pages, empty unless a caller fills it. */
export const Footer = () => null;
