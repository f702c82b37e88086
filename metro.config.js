const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Fonts, character maps and decoders that the browser's PDF viewer fetches when a document needs them.
config.resolver.assetExts.push('bcmap', 'pfb', 'wasm');

module.exports = config;
