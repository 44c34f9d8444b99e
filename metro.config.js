const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'bcmap', 'pfb');
// What the build writes must not wake the watcher that reads the sources.
config.resolver.blockList = [config.resolver.blockList, new RegExp(`^${__dirname}/(dist|test-results)/`)].flat();
config.transformer.minifierPath = require.resolve('./scripts/minify');

// A module is evaluated when something of it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// Settings of the build are written into the transformed sources: other settings need others.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
