require('tsx/cjs'); // lets this file read the app's own settings
const { getDefaultConfig } = require('expo/metro-config');
const appConfig = require('./app.config').default;

const config = getDefaultConfig(__dirname);
// The settings are written into the browser app's code: code kept from a build with others mustn't be used again.
config.cacheVersion = JSON.stringify(appConfig);
config.resolver.assetExts.push('wasm', 'woff2');

/** What libraries bring along and the app never uses, by the file that asks for it and the name it asks by. */
const unused = [
  // The crash reporter's screen recorder and what it does for AI servers: half a megabyte on a phone.
  / @sentry-internal\/replay/,
  /@sentry.* .*\/(openai|anthropic-ai|google-genai|langchain|langgraph|vercel-ai|mcp-server)\//,
  // "Animated.FlatList" and "Animated.SectionList" would bring every list to the browser's first screen.
  /react-native-web.* \.\/components\/Animated(Flat|Section)List$/,
  // Browsers send by XMLHttpRequest.
  /axios\/lib\/adapters\/adapters\.js \.\/fetch\.js$/,
];
config.resolver.resolveRequest = (context, name, platform) =>
  unused.some((request) => request.test(`${context.originModulePath} ${name}`))
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
