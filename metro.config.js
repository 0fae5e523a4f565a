const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const smallStart = require('./config/smallStart');

const config = getDefaultConfig(__dirname);
// The browser build's code holds the build's settings: those of another brand or port may not come from the cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp);
// The browser build's SQLite engine is a WebAssembly file.
config.resolver.assetExts.push('wasm');
// A module runs when something of it is first used, not when a file that imports it is loaded.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.serializer.customSerializer = smallStart(config.serializer.customSerializer);

module.exports = config;
