/** A phone asks for finger, face or code before it puts in the password that it keeps. */
export const passwordMark = 'current-password';

export const isFilledIn = () => false;
