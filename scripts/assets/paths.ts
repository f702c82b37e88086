import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));
export const assets = `${root}assets/`;
export const modules = `${root}node_modules/`;
