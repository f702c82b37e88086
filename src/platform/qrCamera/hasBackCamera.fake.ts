import { standIn } from './standIn';

export const hasBackCamera = async () => standIn.exists;
