import { crashReports } from '@/platform/crashReports';
import { links } from '@/platform/links';

/** The system quotes the address that it could not open, and a query may sign somebody in. */
const withoutQueries = (error: unknown) => String(error).replaceAll(/\?\S*/g, '');

/** Opens an address outside the app. When no app wants it, there is nothing that the user could do. */
export function openLink(address: string) {
  links.openUrl(address).catch((error: unknown) => {
    crashReports.log(`link not opened: ${withoutQueries(error)}`);
  });
}
