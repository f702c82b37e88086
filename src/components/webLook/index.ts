/** Phones bring their own focus marks and press feedback. */
export {};
