/** Phones name no pages, and their screen readers begin with each new screen by themselves. */
export const useHeading = () => undefined;
