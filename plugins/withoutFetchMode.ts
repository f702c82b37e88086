import { withInfoPlist, type ConfigPlugin } from 'expo/config-plugins';

/** The task manager declares this mode for apps that wake up to fetch something; the store refuses idle modes. */
const withoutFetchMode: ConfigPlugin = (config) =>
  withInfoPlist(config, (mod) => {
    const { UIBackgroundModes: modes = [] } = mod.modResults;
    mod.modResults.UIBackgroundModes = modes.filter((mode) => mode !== 'fetch');
    return mod;
  });

export default withoutFetchMode;
