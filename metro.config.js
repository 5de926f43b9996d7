require('tsx/cjs'); // lets this file read the app's own settings
const { getDefaultConfig } = require('expo/metro-config');
const appConfig = require('./app.config').default;

// Leaves out of the phone's bundle what nobody imports. The browser's database wouldn't run any more.
if (process.argv.includes('android'))
  Object.assign(process.env, { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' });

const config = getDefaultConfig(__dirname);
// The settings are written into the browser app's code: code kept from a build with others mustn't be used again.
config.cacheVersion = JSON.stringify(appConfig);
config.resolver.assetExts.push('wasm', 'woff2');

/** What libraries bring along and the app never uses, by the file that asks for it and the name it asks by. */
const unused = [
  // The crash reporter's screen recorder, its forms, and what it does for AI servers and other routers: on a phone,
  // more than half a megabyte.
  / @sentry-internal\/(replay|feedback)/,
  /@sentry.* .*\/(openai|anthropic-ai|google-genai|langchain|langgraph|vercel-ai|mcp-server)\//,
  /@sentry\/(browser|react)\/.*\/index\.js \.\/(feedback\w*|\w+router\w*)\.js$/,
  // Drawings are made of shapes, not read from files, and use no filters.
  /react-native-svg\/src\/\w+\.ts \.\/(xml|elements\/filters\/\w+)$/,
  // "Animated.FlatList" and "Animated.SectionList" would bring every list to the browser's first screen.
  /react-native-web.* \.\/components\/Animated(Flat|Section)List$/,
  // What shows the database in the developer tools would come with it at every start. In development it warns once.
  /expo-sqlite.*\/SQLiteDevToolsClient\.js expo\/devtools$/,
  // Browsers send by XMLHttpRequest.
  /axios\/lib\/adapters\/adapters\.js \.\/fetch\.js$/,
];
if (!appConfig.extra.config.CRASH_REPORT_DSN) unused.push(/crashReports\.native\.ts \.\/service$/);

config.resolver.resolveRequest = (context, name, platform) =>
  unused.some((request) => request.test(`${context.originModulePath} ${name}`))
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
