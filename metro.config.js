const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'woff2');

// The crash reporter's screen recorder: 300 KB on a phone, and never used.
config.resolver.resolveRequest = (context, name, platform) =>
  name.startsWith('@sentry-internal/replay') ? { type: 'empty' } : context.resolveRequest(context, name, platform);

module.exports = config;
