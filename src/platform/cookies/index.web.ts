import type { RemoveCookies } from './types';

const longAgo = new Date(0).toUTCString();

export const removeCookies: RemoveCookies = ({ domain, names }) => {
  for (const name of names) {
    document.cookie = `${name}=; expires=${longAgo}; path=/; domain=${domain}`;
  }
};
