module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Node's own import() can't load what Jest transforms.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
