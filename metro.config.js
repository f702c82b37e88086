const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Fonts, character maps and decoders that the browser's PDF viewer fetches when a document needs them.
config.resolver.assetExts.push('bcmap', 'pfb', 'wasm');

// Japanese letters as they are, in place of six characters for each.
config.transformer.minifierConfig.output.ascii_only = false;
// No module here changes what it has exported. Read by the bundler when it begins.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= '0';

// A key to a storage belongs in no app that an institution uses.
if (['prod', 'emu'].includes(process.env.EXPO_PUBLIC_SERVER_NAME)) {
  delete process.env.EXPO_PUBLIC_TEST_CONTAINER_URL;
  delete process.env.EXPO_PUBLIC_TEST_CONTAINER_KEY;
}

module.exports = config;
