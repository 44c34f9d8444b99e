const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'bcmap', 'pfb');
// What the build writes must not wake the watcher that reads the sources.
config.resolver.blockList = [config.resolver.blockList, new RegExp(`^${__dirname}/(dist|test-results)/`)].flat();
config.transformer.minifierPath = require.resolve('./scripts/minify');

// Browsers ask for what is imported later without its ending: by that `x.tsx` would be taken for the `x.web.tsx` beside it.
const { rewriteRequestUrl } = config.server;
config.server.rewriteRequestUrl = (url) => {
  const file = join(__dirname, new URL(url, 'http://localhost').pathname.replace(/\.bundle$/, ''));
  const ending = config.resolver.sourceExts.find((name) => existsSync(`${file}.${name}`));
  return rewriteRequestUrl(ending ? url.replace('.bundle?', `.${ending}.bundle?`) : url);
};

// A module is evaluated when something of it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// Settings of the build are written into the transformed sources: other settings need others.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
