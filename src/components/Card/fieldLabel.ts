import { createContext, use } from 'react';

export const FieldLabel = createContext('');

/** What the row of a form calls the field in it. */
export const useFieldLabel = () => use(FieldLabel);
