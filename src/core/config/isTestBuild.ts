import { CurrentConfig } from './currentConfig';

/** Builds for the institutions have neither a test log nor the gallery. */
export const isTestBuild = () => !['prod', 'emu'].includes(CurrentConfig.SERVER_NAME);
