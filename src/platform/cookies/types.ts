export interface CookieOwner {
  /** As the cookie was set with it, such as ".example.jp". */
  domain: string;
  names: readonly string[];
}

/**
 * Takes cookies from the pages that the app has shown. Android takes all of them away, and iOS lets
 * nobody reach those of a page that is closed.
 */
export type RemoveCookies = (cookies: CookieOwner) => void;
