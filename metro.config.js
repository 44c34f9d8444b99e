const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm');
// What the build writes must not wake the watcher that reads the sources.
config.resolver.blockList = [config.resolver.blockList, new RegExp(`^${__dirname}/(dist|test-results)/`)].flat();

module.exports = config;
