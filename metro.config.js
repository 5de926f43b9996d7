const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'woff2');

// Parts of the crash reporter that the app never uses take half a megabyte on a phone: its screen recorder and what
// it does for AI servers.
const unused = /^@sentry-internal\/replay|\/(openai|anthropic-ai|google-genai|langchain|langgraph|vercel-ai|mcp-server)\//;
config.resolver.resolveRequest = (context, name, platform) =>
  unused.test(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

module.exports = config;
