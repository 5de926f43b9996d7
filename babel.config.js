module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: [
    // Node's own import() can't load what Jest transforms.
    api.env('test') && '@babel/plugin-transform-dynamic-import',
    api.env('production') && './scripts/inlinePictures.js',
  ].filter(Boolean),
});
