import table from './licences.json';

/** One open-source package of the app. */
interface LicenseEntry {
  libraryName: string;
  version: string;
  /** The short name of the terms. */
  _license: string;
  _description: string;
  homepage?: string;
  author?: string | { name?: string; email?: string; url?: string };
  repository: { url: string; type?: string; directory?: string };
  /** The full terms. */
  _licenseContent?: string;
}

/** Written by `npm run licences`. */
export const licences: readonly LicenseEntry[] = table;
