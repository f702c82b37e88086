import { namespace } from '../namespace';
import * as members from './members';

export * from './members';
export const constant = namespace(members);
