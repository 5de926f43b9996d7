require('tsx/cjs'); // lets this file read the app's own settings
const { getDefaultConfig } = require('expo/metro-config');
const appConfig = require('./app.config').default;
const pictures = require('./scripts/inlinePictures').table;

const isPhone = process.argv.includes('android');

// Leaves out of the phone's bundle what nobody imports. The browser's database wouldn't run any more.
if (isPhone)
  Object.assign(process.env, { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' });

const config = getDefaultConfig(__dirname);
// Settings and pictures' files are written into the app's code: what is kept from a build with others mustn't be
// used again.
config.cacheVersion = JSON.stringify([appConfig, pictures]);
config.resolver.assetExts.push('wasm', 'woff2');

const hasCrashReports = !isPhone || appConfig.extra.config.CRASH_REPORT_DSN;

/** What libraries bring along and the app never uses, by the file that asks for it and the name it asks by. */
const unused = [
  // The crash reporter's screen recorder, its forms, and what it does for AI servers and other routers: on a phone,
  // more than half a megabyte.
  hasCrashReports && / @sentry-internal\/(replay|feedback)/,
  hasCrashReports && /@sentry.* .*\/(openai|anthropic-ai|google-genai|langchain|langgraph|vercel-ai|mcp-server)\//,
  hasCrashReports && /@sentry\/(browser|react)\/.*\/index\.js \.\/(feedback\w*|\w+router\w*)\.js$/,
  !hasCrashReports && /crashReports\.native\.ts \.\/service$/,
  // Drawings are made of shapes, not read from files, and use no filters.
  isPhone && /react-native-svg\/src\/\w+\.ts \.\/(xml|elements\/filters\/\w+)$/,
  // "Animated.FlatList" and "Animated.SectionList" would bring every list to the browser's first screen.
  !isPhone && /react-native-web.* \.\/components\/Animated(Flat|Section)List$/,
  // What shows the database in the developer tools would come with it at every start. In development it warns once.
  /expo-sqlite.*\/SQLiteDevToolsClient\.js expo\/devtools$/,
  // An older way to tell of events. By a part that it shares with lists, the database would wait for all shared code.
  !isPhone && /expo-modules-core\/src\/index\.ts \.\/LegacyEventEmitter$/,
  // Browsers send by XMLHttpRequest.
  !isPhone && /axios\/lib\/adapters\/adapters\.js \.\/fetch\.js$/,
  !isPhone && /axios\/lib\/axios\.js \.\/(helpers\/HttpStatusCode|cancel\/CancelToken)\.js$/,
  // Another way to describe the stacks, links and a drawer.
  !isPhone && /@react-navigation\/core\/.* \.\/StaticNavigation\.js$/,
  !isPhone && /@react-navigation\/native\/.*\/index\.js \.\/(createSta\w+|Link|useLinkProps|useScrollToTop)\.js$/,
  !isPhone && /@react-navigation\/routers\/.* \.\/DrawerRouter\.js$/,
].filter(Boolean);

const met = new Set();

config.resolver.resolveRequest = (context, name, platform) => {
  const found = unused.find((request) => request.test(`${context.originModulePath} ${name}`));
  if (!found) return context.resolveRequest(context, name, platform);
  met.add(found);
  return { type: 'empty' };
};

/** A new version of a library may ask otherwise: what was left out would come back, and nobody would notice. */
function checkAllMet(code) {
  const outdated = unused.filter((request) => !met.has(request));
  if (code !== 0 || outdated.length === 0) return;
  console.error(`Nothing asks for these any more: bring them up to date in metro.config.js.\n${outdated.join('\n')}`);
  process.exitCode = 1;
}
if (process.argv.some((argument) => argument.startsWith('export'))) process.on('exit', checkAllMet);

module.exports = config;
